import { createContext, useContext } from 'react';

interface TabsState {
  activeIndex: number;
  /** Changes the tab. The first argument is the press, if there was one. */
  handleChange: (event: unknown, index: number) => void;
}

export const TabsContext = createContext<TabsState>({ activeIndex: 0, handleChange: () => undefined });

export const useTabs = () => useContext(TabsContext);
