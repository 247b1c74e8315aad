import { attempt } from "./attempt";
import { silent } from "./notify";

/** A failure is recorded, and shows only in what stands in its place. */
export async function loadSilently<Result>(label: string, load: () => Promise<Result>, otherwise?: Result) {
  let result = otherwise;
  const step = async () => {
    result = await load();
  };
  await attempt(label, step, silent);
  return result;
}
