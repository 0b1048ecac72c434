import { useEffect, useRef } from 'react';
import { useAccessibility } from '../useAccessibility';

/** Milliseconds without a change before the text is said, or each typed digit would have its own sentence. */
const PAUSE = 700;

/** As `useAnnouncement`, for a text that is in sight from the start: said is only what it has changed to. */
export function useChangeAnnouncement(text: string) {
  const { setMessage } = useAccessibility();
  const known = useRef(text);
  useEffect(() => {
    if (text === known.current) return;
    const timer = setTimeout(() => {
      known.current = text;
      if (text) setMessage(text);
    }, PAUSE);
    return () => clearTimeout(timer);
  }, [text, setMessage]);
}
