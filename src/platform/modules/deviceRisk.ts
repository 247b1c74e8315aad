import { nativeModule } from "./nativeModule";

/** Plain values on Android; on iOS each field is a list that holds one text. */
export type RiskAnswer = Record<string, unknown>;

/** The phone's risk library, a closed one. */
export interface DeviceRisk {
  /** Calls a function of the library by its name, such as "TasInitialize". */
  call(name: string, ...given: unknown[]): Promise<RiskAnswer>;
  /** The library's constants: "TAS_RESULT_SUCCESS" and the like. */
  constants(): Record<string, number>;
}

type Library = Record<string, (...given: unknown[]) => Promise<RiskAnswer>> & {
  getConstants?: () => Record<string, number>;
};

const native = () => nativeModule<Library>("RNTasLib");

export const deviceRisk: DeviceRisk = {
  async call(name, ...given) {
    const library = native();
    const operation = library[name];
    if (!operation) throw new Error(`The risk library has no function ${name}`);
    return operation.apply(library, given);
  },
  constants: () => native().getConstants?.() ?? (native() as unknown as Record<string, number>),
};
