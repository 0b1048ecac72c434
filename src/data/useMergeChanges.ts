import { useRef } from 'react';

interface Versions<Input> {
  /** What the form began with. */
  loaded: Input;
  typed: Input;
  /** What the server has by now. */
  latest: Input;
}

/**
 * Forms send all of what they change, and it may have been changed on another phone meanwhile: what nobody has touched here
 * stays as the server has it by now. A group names fields that make sense only together; all others stand for themselves.
 */
export function useMergeChanges<Input extends object>(groups: readonly (readonly (keyof Input)[])[]) {
  // A change counts as made here from its first sending on: if the answer is lost, it may be taken back.
  const changedHere = useRef(new Set<keyof Input>());

  return ({ loaded, typed, latest }: Versions<Input>): Input => {
    const fields = Object.keys({ ...typed, ...latest }) as (keyof Input)[];
    for (const field of fields) {
      if (JSON.stringify(typed[field]) === JSON.stringify(loaded[field])) continue;
      for (const one of groups.find((group) => group.includes(field)) ?? [field])
        changedHere.current.add(one);
    }
    const untouched = fields.filter((field) => !changedHere.current.has(field));
    return { ...typed, ...Object.fromEntries(untouched.map((field) => [field, latest[field]])) };
  };
}
