type Data = Record<string, unknown>;

/** Saved records by name, kept as one whole: they share people, listings and messages. */
export type SavedMemory = ReadonlyMap<string, Data>;

/** What people have written, posted and changed: it outlives a restart, as their sessions do. */
export class Memory {
  private readonly records = new Map<string, object>();

  constructor(private readonly earlier: SavedMemory = new Map()) {}

  /** Gives the record back what it held before the restart. */
  keep<T extends object>(name: string, record: T): T {
    this.records.set(name, record);
    return Object.assign(record, this.earlier.get(name));
  }

  save(): SavedMemory {
    const current = [...this.records].map(([name, record]) => [name, dataOf(record)] as const);
    return new Map([...this.earlier, ...current]);
  }
}

/** The plain data of a record. Other objects, such as the clock, aren't saved. */
const dataOf = (record: object): Data =>
  Object.fromEntries(Object.entries(record).filter(([, value]) => isData(value)));

const isData = (value: unknown) => Object(value) !== value || value instanceof Map || Array.isArray(value);
