import { navigationRef } from './navigationRef';

/** Whether one of these screens or flows covers the tabs, on top or below others. */
export const isOpen = (...routes: readonly string[]): boolean =>
  navigationRef.getRootState()?.routes.some(({ name }) => routes.includes(name)) ?? false;
