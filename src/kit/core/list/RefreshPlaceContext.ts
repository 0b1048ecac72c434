import { createContext } from 'react';

/** Who draws the button that refreshes a list: the list itself, above its first row, or the header over it. */
export const RefreshPlaceContext = createContext<'list' | 'header'>('list');
