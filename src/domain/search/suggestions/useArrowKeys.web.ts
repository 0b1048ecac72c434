import { type RefObject, useEffect } from 'react';
import type { ViewInstance } from 'react-native';

const steps: Partial<Record<string, number>> = { ArrowDown: 1, ArrowUp: -1 };

/** Arrow keys lead from the search field into the list below it, through its rows, and back. */
export function useArrowKeys(list: RefObject<ViewInstance | null>) {
  useEffect(() => {
    let field: HTMLElement | undefined;

    function walk(event: KeyboardEvent) {
      const { activeElement } = document;
      const rows = list.current;
      const step = steps[event.key];
      if (!step || !(activeElement instanceof HTMLElement)) return;
      if (!(rows instanceof HTMLElement) || rows.closest('[inert]')) return;
      if (activeElement instanceof HTMLInputElement) field = activeElement;
      if (!field) return;
      const stops = [field, ...rows.querySelectorAll<HTMLElement>('[role=button]')];
      const place = stops.indexOf(activeElement);
      if (place < 0) return;
      stops[place + step]?.focus();
      event.preventDefault();
    }

    // Key events: text fields keep theirs from the elements around them.
    document.addEventListener('keydown', walk, true);
    return () => document.removeEventListener('keydown', walk, true);
  }, [list]);
}
