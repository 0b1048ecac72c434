import { useEffect, useState } from 'react';

/** What has been typed, once somebody stops for so many milliseconds. Nothing until the first pause. */
export function useTextAfterPause(text: string, pause: number) {
  const [settled, setSettled] = useState<string>();
  useEffect(() => {
    const timer = setTimeout(() => setSettled(text), pause);
    return () => clearTimeout(timer);
  }, [text, pause]);
  return settled;
}
