import { createContext } from 'react';

/** The visible height of the surrounding list. */
export const ListHeightContext = createContext(0);
