import { testWrite } from "./playWrite";
import { vaultWrites } from "./vaultWrites";

for (const write of [...vaultWrites]) testWrite(write);
