import { useEffect, useEffectEvent } from 'react';
import { back } from '@/platform/back';

/** What lies over a screen is closed by the back key, which then means nothing to the screen below. */
export function useCloseOnBackKey(isOpen: boolean, close: () => void) {
  const onBack = useEffectEvent(close);
  useEffect(() => {
    if (!isOpen) return undefined;
    return back.addHandler(() => {
      onBack();
      return true;
    });
  }, [isOpen]);
}
