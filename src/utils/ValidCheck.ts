type WithLength = { length: number } | null | undefined;

export const ValidCheck = {
  /** A missing value is not an empty one. */
  isStringEmpty: (value: WithLength) => value?.length === 0,

  hasValue: (value: WithLength) => (value?.length ?? 0) > 0,

  /** There is at least one, and none is missing. */
  areMultipleObjectsValid: (list: readonly unknown[]) =>
    list.length > 0 && list.every((element) => element !== null && element !== undefined),
};
