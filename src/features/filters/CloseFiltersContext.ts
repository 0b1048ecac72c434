import { createContext, useContext } from 'react';
import { getLDNavigationCloseButton } from '@/frame/headerButtons';
import type { NavigationBarItem } from '@/kit/native/LDNavigationBar';

type CloseFilters = (onClosed?: () => void) => void;

export const CloseFiltersContext = createContext<CloseFilters>(() => undefined);

/** Lets the sheet with the filters slide away, and goes on once it is gone. */
export const useCloseFilters = () => useContext(CloseFiltersContext);

/** The close button in the sheet's bar. */
export function useCloseFiltersButton(): NavigationBarItem {
  const closeFilters = useCloseFilters();
  return { ...getLDNavigationCloseButton(), pressHandler: () => closeFilters() };
}
