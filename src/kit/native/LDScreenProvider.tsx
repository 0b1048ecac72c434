import { NavigationRouteContext } from '@react-navigation/native';
import { createContext, type ReactNode, useContext } from 'react';

export const LD_SCREEN_PROVIDER_DEFAULT_SCREEN_NAME = 'UnnamedScreen';

export interface LDScreenContext {
  /** The name under which analytics know the screen. */
  screenName: string;
  screenRoute?: string;
}

const ScreenContext = createContext<LDScreenContext>({ screenName: LD_SCREEN_PROVIDER_DEFAULT_SCREEN_NAME });

/** The screen on which a component stands. */
export const useScreen = () => useContext(ScreenContext);

export interface LDScreenProviderProps {
  screenName: string;
  children: ReactNode;
}

export function LDScreenProvider({ screenName, children }: LDScreenProviderProps) {
  const screenRoute = useContext(NavigationRouteContext)?.name;
  return <ScreenContext value={{ screenName, screenRoute }}>{children}</ScreenContext>;
}
