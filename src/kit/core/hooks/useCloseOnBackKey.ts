import { useEffect, useEffectEvent } from 'react';
import { back } from '@/platform/back';

/**
 * What lies over a screen is closed by the back key, which then means nothing to the screen below. While `isCovered`
 * says that another screen lies over both, the key belongs to that one.
 */
export function useCloseOnBackKey(isOpen: boolean, close: () => void, isCovered = () => false) {
  const onBack = useEffectEvent(() => {
    if (isCovered()) return false;
    close();
    return true;
  });
  useEffect(() => (isOpen ? back.addHandler(() => onBack()) : undefined), [isOpen]);
}
