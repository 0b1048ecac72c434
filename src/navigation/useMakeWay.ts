import { useEffect, useEffectEvent } from 'react';
import { openMenus } from './openMenus';

/** Closes a menu or hint, as long as it is mounted, for the page that a link or notification opens. */
export function useMakeWay(close: () => void) {
  const makeWay = useEffectEvent(close);
  useEffect(() => openMenus.add(() => makeWay()), []);
}
