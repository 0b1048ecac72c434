import { useEffect } from 'react';
import { useAccessibility } from '../useAccessibility';

/** Has the screen reader say a text each time that it appears or changes. Phones know no live regions of text. */
export function useAnnouncement(text: string | false | undefined) {
  const { setMessage } = useAccessibility();
  useEffect(() => {
    if (text) setMessage(text);
  }, [text, setMessage]);
}
