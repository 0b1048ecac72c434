import { createContext, useContext } from 'react';

type CloseFilters = (onClosed?: () => void) => void;

export const CloseFiltersContext = createContext<CloseFilters>(() => undefined);

/** Lets the sheet with the filters slide away, and goes on once it is gone. */
export const useCloseFilters = () => useContext(CloseFiltersContext);
