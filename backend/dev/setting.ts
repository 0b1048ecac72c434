/** Something that a developer chooses on the development page, read with `world.setting(...)`. */
export interface Setting {
  id: string;
  label: string;
  /** Choices; the first one holds until somebody chooses another. */
  options: readonly [string, ...string[]];
}
