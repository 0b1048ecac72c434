import { useState } from 'react';
import { useSelection } from '../FilterProvider';
import { choiceIn } from '../selection';
import type { FilterGroup } from './filterGroup';

/** Resets a group's filters to what was chosen when the calling component came up; others stay. */
export function useResetFilterSelection(group: FilterGroup) {
  const [, store] = useSelection();
  const [before] = useState(() => group.flatMap((filter) => choiceIn(store.getSelection(), filter)));
  return () => {
    const ids = new Set(group.map(({ id }) => id));
    store.setSelection([...store.getSelection().filter(({ id }) => !ids.has(id)), ...before]);
  };
}
