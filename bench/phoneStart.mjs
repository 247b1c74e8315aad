import { readdirSync, readFileSync } from "node:fs";
import { join } from "node:path";
import { createContext, runInContext } from "node:vm";
import { eachMapping, TraceMap } from "@jridgewell/trace-mapping";
import { hollowPhone } from "./hollowPhone.mjs";

/**
 * Starts an Android release build, exported without bytecode and with its source map, until a view for which `isGoal`
 * holds is on the screen. Answers the modules that were evaluated by then: `{ source, bytes }`.
 */
export async function startOnPhone(build, isGoal) {
  const folder = join(build, "_expo/static/js/android");
  const file = join(
    folder,
    readdirSync(folder).find((name) => name.endsWith(".js")),
  );
  const lines = readFileSync(file, "utf8").split("\n");
  const sources = [];
  eachMapping(new TraceMap(readFileSync(`${file}.map`, "utf8")), ({ generatedLine, source }) => {
    if (source) sources[generatedLine - 1] ??= source;
  });

  const evaluated = [];
  let timer;
  const reached = new Promise((done, failed) => {
    let isGoalMade = false;
    const phone = hollowPhone({
      onView: (props) => {
        isGoalMade ||= isGoal(props);
      },
      onShown: () => isGoalMade && done([...evaluated]),
      onError: (message) => failed(new Error(`The app failed at its start: ${message}`)),
    });
    timer = setTimeout(() => failed(new Error("The app's first page didn't come.")), 30_000);

    // Each module stands on a line of its own, as a call of `__d`.
    const counting = lines.map((line, index) => line.replace(/^__d\(/, `__counted(${index},`));
    phone.__counted = (index, evaluate, ...others) =>
      phone.__d(
        (...given) => {
          evaluated.push({ source: sources[index] ?? "JSON and assets", bytes: lines[index].length });
          return evaluate(...given);
        },
        ...others,
      );
    runInContext(`var global = globalThis, window = globalThis; ${counting.join("\n")}`, createContext(phone));
    const registry = phone.RN$AppRegistry;
    const name = registry.getAppKeys().find((key) => key !== "LogBox");
    registry.runApplication(name, { rootTag: 1, initialProps: {}, fabric: true });
  });
  return reached.finally(() => clearTimeout(timer));
}
