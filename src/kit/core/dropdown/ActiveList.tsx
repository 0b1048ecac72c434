import { useEffect, useRef } from 'react';
import type { View } from 'react-native';
import { Box, type BoxProps } from '../Box';
import { MenuItem } from '../list/MenuItem';
import { focusItem } from './focusItem';

export interface ActiveListProps extends Omit<BoxProps, 'role' | 'ref'> {
  /** Name of the list for screen readers. */
  title: string;
  /** Gives the focus to the first item when the list is shown. */
  autoFocusItem?: boolean;
}

const steps: Partial<Record<string, 1 | -1>> = { ArrowDown: 1, ArrowUp: -1 };

/** The choices in a `Dropdown`, between which the arrow keys move. */
export function ActiveList({ title, autoFocusItem = false, ...props }: ActiveListProps) {
  const list = useRef<View>(null);
  useEffect(() => {
    if (autoFocusItem) focusItem(list.current);
  }, [autoFocusItem]);

  const keyboard = {
    onKeyDown: (event: { key: string; preventDefault: () => void }) => {
      const step = steps[event.key];
      if (!step) return;
      event.preventDefault();
      focusItem(list.current, step);
    },
  };
  return <Box role="menu" aria-label={title} {...props} {...keyboard} ref={list} />;
}

/** A row of an `ActiveList`. */
export const ActiveItem = MenuItem;
