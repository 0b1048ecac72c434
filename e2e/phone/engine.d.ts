/** What the phones' script engine has beyond the library that tsconfig.phone.json names. */
interface ReadonlyArray<T> {
  findLast<S extends T>(
    isWanted: (value: T, index: number, array: readonly T[]) => value is S,
  ): S | undefined;
  findLast(isWanted: (value: T, index: number, array: readonly T[]) => unknown): T | undefined;
  findLastIndex(isWanted: (value: T, index: number, array: readonly T[]) => unknown): number;
  toReversed(): T[];
  toSpliced(start: number, deleteCount?: number, ...items: T[]): T[];
  with(index: number, value: T): T[];
}

interface Array<T> {
  findLast<S extends T>(isWanted: (value: T, index: number, array: T[]) => value is S): S | undefined;
  findLast(isWanted: (value: T, index: number, array: T[]) => unknown): T | undefined;
  findLastIndex(isWanted: (value: T, index: number, array: T[]) => unknown): number;
  toReversed(): T[];
  toSpliced(start: number, deleteCount?: number, ...items: T[]): T[];
  with(index: number, value: T): T[];
}
