import { useRef } from 'react';
import type { ViewInstance } from 'react-native';
import { useAccessibility } from '@/kit/core/useAccessibility';
import { getRowKey, type InboxRow } from '../state/inboxRows';

/** Leads keyboard and screen reader on from a row that goes: they would begin anew at the top of the page. */
export function useRowFocus(rows: readonly InboxRow[] = []) {
  const { setCursorFocus } = useAccessibility();
  const views = useRef(new Map<string, ViewInstance>());

  return {
    rowRef: (id: string) => (view: ViewInstance | null) => {
      if (view) views.current.set(id, view);
      else views.current.delete(id);
    },
    /** Finds the next row to focus. Called before a row goes; answers what moves the focus afterwards. */
    prepareFocusBeside(id: string) {
      const index = rows.findIndex((row) => getRowKey(row) === id);
      const neighbour = rows[index + 1] ?? rows[index - 1];
      return () => {
        const view = neighbour && views.current.get(getRowKey(neighbour));
        if (view) setCursorFocus({ current: view });
      };
    },
  };
}
