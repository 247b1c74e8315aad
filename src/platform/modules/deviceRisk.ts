/*
 * Answers risk questions through the vendor's library if it is linked, and otherwise through
 * `riskLibrary`, fed by two checks of expo-device. The library is looked up anew at each call, and
 * both ways take the same function names.
 */
import { isDevice, isRootedExperimentalAsync } from "expo-device";
import { findNativeModule } from "./nativeModule";
import { type AssessedItem, type DeviceRisk, type RiskAnswer, riskLibrary } from "./riskLibrary";

type Library = Record<string, (...given: unknown[]) => Promise<RiskAnswer>> & {
  getConstants?: () => Record<string, number>;
};

/** A vendor's closed library. */
const linked = () => findNativeModule<Library>("RNTasLib");

/** What can be known without a vendor. A check that fails is left out. */
async function assess(): Promise<AssessedItem[]> {
  const lastCalculated = `${Math.floor(Date.now() / 1000)}`;
  // A rejected root check must not become 0, which would mean good; as undefined it is filtered
  // out, and the item then reads as not found.
  const risks = { "device.emulator": !isDevice, "os.rooted": await isRootedExperimentalAsync().catch(() => undefined) };
  return Object.entries(risks)
    .filter(([, isFound]) => isFound !== undefined)
    .map(([name, isFound]) => ({ name, value: isFound ? 1000 : 0, lastCalculated, additionalData: "" }));
}

/**
 * One instance serves all calls, because it keeps the items of the last assessment for later
 * reads.
 */
const ownLibrary = riskLibrary(assess);

export const deviceRisk: DeviceRisk = {
  isLinked: () => Boolean(linked()),

  async call(name, ...given) {
    const library = linked();
    if (!library) return ownLibrary.call(name, ...given);
    const operation = library[name];
    if (!operation) throw new Error(`The risk library has no function ${name}`);
    return operation.apply(library, given);
  },

  constants() {
    const library = linked();
    if (!library) return ownLibrary.constants();
    return library.getConstants?.() ?? (library as unknown as Record<string, number>);
  },
};
