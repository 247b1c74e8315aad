export class MissingModuleError extends Error {
  constructor(name: string) {
    super(`The native module ${name} isn't linked into this build`);
  }
}
