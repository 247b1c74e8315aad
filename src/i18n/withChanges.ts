import type { TextGroup } from "./LocaleTable";

/** Texts that replace those of the same name, and `undefined` for each that is left out. */
export type Changes<Group> = {
  readonly [Name in keyof Group]?: Group[Name] extends string ? string : Changes<Group[Name]>;
};

interface AnyChanges {
  readonly [name: string]: string | undefined | AnyChanges;
}

/** A group with some of its texts changed, and those below it likewise. The group itself stays as it is. */
export function withChanges(group: TextGroup, changes: AnyChanges): TextGroup {
  const changed: Record<string, string | TextGroup> = { ...group };
  for (const [name, change] of Object.entries(changes)) {
    const before = group[name];
    if (change === undefined) delete changed[name];
    else if (typeof change === "string") changed[name] = change;
    else if (typeof before === "object") changed[name] = withChanges(before, change);
  }
  return changed;
}
