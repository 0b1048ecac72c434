import { useState } from 'react';

/**
 * New at each opening, and when an open dialog gets another subject. As the `key` of what the dialog shows it makes
 * that start over, and keeps answers to the last opening out of this one.
 */
export function useOpeningKey(open: boolean, subject?: unknown) {
  const [last, setLast] = useState({ open, subject, key: 0 });
  if (open !== last.open || (open && subject !== last.subject)) {
    setLast({ open, subject, key: open ? last.key + 1 : last.key });
  }
  return last.key;
}
