import type { Theme } from './theme';

/** A phone draws its own page and focus. */
export const stylePage = (_theme: Theme): void => undefined;
