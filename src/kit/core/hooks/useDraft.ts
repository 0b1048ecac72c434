import { useState } from 'react';

/** Text typed over a value. A value that changes meanwhile takes its place. */
export function useDraft(value: string) {
  const [draft, setDraft] = useState(value);
  const [lastValue, setLastValue] = useState(value);
  if (lastValue !== value) {
    setLastValue(value);
    setDraft(value);
  }
  return [draft, setDraft] as const;
}
