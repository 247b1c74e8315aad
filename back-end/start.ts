/*
 * Starts the local back end from the command line on the chosen port and host, then prints the
 * accounts and codes to use with it, or the reason why the start failed.
 */
import { parseArgs } from "node:util";
import { accessCodes } from "./seed/accessCodes";
import { codes, password, purposes } from "./seed/accounts";
import { startBackEnd } from "./server";

const { values } = parseArgs({
  options: { port: { type: "string", default: "4100" }, host: { type: "string", default: "127.0.0.1" } },
});
const port = Number(values.port);

startBackEnd({ port, host: values.host, log: console.log }).then(
  ({ url }) => {
    // Padding the names to seven characters lines the purposes up in a column.
    const accounts = Object.entries(purposes).map(([name, purpose]) => `  ${name.padEnd(7)} ${purpose}`);
    const signUps = accessCodes.map(({ code, meaning }) => `${code} (${meaning})`).join(", ");
    console.log(`The local back end answers at ${url}

Accounts: NAME@household.example, each with the password ${password}
${accounts.join("\n")}

Codes appear here when they are "sent": ${codes.signIn} when signing in or up, ${codes.passcode} from the credit bureau.
Access codes to sign up: ${signUps}.
`);
  },
  (error: NodeJS.ErrnoException) => {
    console.error(
      error.code === "EADDRINUSE"
        ? `Port ${port} is taken, perhaps by another local back end: end that one, or choose another with --port.`
        : error.message,
    );
    // Setting the code, rather than calling `process.exit`, lets Node finish writing the message
    // first.
    process.exitCode = 1;
  },
);
