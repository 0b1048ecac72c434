import { useEffect, useRef } from 'react';
import type { KeyDownEvent, ViewInstance } from 'react-native';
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
  const list = useRef<ViewInstance>(null);
  useEffect(() => {
    if (autoFocusItem) focusItem(list.current);
  }, [autoFocusItem]);

  function pressKey(event: KeyDownEvent) {
    const step = steps[event.nativeEvent.key];
    if (!step) return;
    event.preventDefault();
    focusItem(list.current, step);
  }
  return <Box role="menu" aria-label={title} {...props} onKeyDown={pressKey} ref={list} />;
}

/** A row of an `ActiveList`. */
export const ActiveItem = MenuItem;
