/** One code for each locale table. */
export const Region = { en: "en", us: "en_US", frca: "fr_CA", ca: "ca" } as const;

export type RegionCode = (typeof Region)[keyof typeof Region];

export interface TextGroup {
  readonly [name: string]: string | TextGroup;
}

export interface LocaleTable {
  readonly region: string;
  /** Whether the table serves where a region has none. */
  readonly fallback?: boolean;
  readonly content: TextGroup;
}
