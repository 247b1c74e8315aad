type Built<Builders> = {
  readonly [Name in keyof Builders]: Builders[Name] extends () => infer Value ? Value : never;
};

/** An object whose fields are each built when first read. What only a builder imports isn't evaluated before that. */
export function atFirstUse<Builders extends Record<string, () => object>>(builders: Builders) {
  const fields = {};
  for (const [name, build] of Object.entries(builders)) {
    let value: object | undefined;
    Object.defineProperty(fields, name, { configurable: true, enumerable: true, get: () => (value ??= build()) });
  }
  return fields as Built<Builders>;
}
