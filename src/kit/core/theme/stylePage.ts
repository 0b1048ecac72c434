import type { Theme } from './theme';

/** Phones need no page styles: they draw their own page and focus. */
export const stylePage = (_theme: Theme): void => undefined;
