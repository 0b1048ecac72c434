import { useEffect, useEffectEvent } from 'react';
import { back } from '@/platform/screen/back';

let openLayers = 0;
let holders = 0;

/** Whether a sheet, a dialog or a hint lies over the screens. */
export const isCovered = () => openLayers > 0;

/** Whether the back key is meant for something that lies over the screens, be it only a spinner. */
export const isBackKeyTaken = () => isCovered() || holders > 0;

/** Keeps people where they are as long as it is mounted. */
export const useHoldBackKey = () =>
  useEffect(() => {
    holders += 1;
    const removeHandler = back.addHandler(() => true);
    return () => {
      holders -= 1;
      removeHandler();
    };
  }, []);

/**
 * What lies over a screen is closed by the back key, which then means nothing to the screen below. While
 * `isOutOfSight` says that another screen lies over both, the key belongs to that one.
 */
export function useCloseOnBackKey(isOpen: boolean, close: () => void, isOutOfSight = () => false) {
  const onBack = useEffectEvent(() => {
    if (isOutOfSight()) return false;
    close();
    return true;
  });
  useEffect(() => {
    if (!isOpen) return undefined;
    openLayers += 1;
    const removeHandler = back.addHandler(() => onBack());
    return () => {
      openLayers -= 1;
      removeHandler();
    };
  }, [isOpen]);
}
