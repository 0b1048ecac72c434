import { useEffect, useState } from 'react';

/** Debounced text: what was typed before the last pause of `pause` milliseconds. Nothing until the first. */
export function useTextAfterPause(text: string, pause: number) {
  const [settled, setSettled] = useState<string>();
  useEffect(() => {
    const timer = setTimeout(() => setSettled(text), pause);
    return () => clearTimeout(timer);
  }, [text, pause]);
  return settled;
}
