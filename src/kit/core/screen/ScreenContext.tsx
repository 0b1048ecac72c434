import { createContext, type ReactNode, useContext } from 'react';

interface ScreenContextValue {
  /** Name of the screen; empty outside of screens. */
  name: string;
}

const ScreenContext = createContext<ScreenContextValue>({ name: '' });

/** The screen on which a component stands. */
export const useScreen = () => useContext(ScreenContext);

export const ScreenProvider = ({ name, children }: ScreenContextValue & { children: ReactNode }) => (
  <ScreenContext value={{ name }}>{children}</ScreenContext>
);
