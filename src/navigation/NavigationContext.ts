import type { Route } from '@react-navigation/native';
import { createContext, useContext } from 'react';

type ShownRoute = Route<string, object | undefined>;

export type NavigationContextValue = { previousRoute?: ShownRoute; currentRoute?: ShownRoute };

export const NavigationContext = createContext<NavigationContextValue>({});

export const usePreviousRoute = () => useContext(NavigationContext).previousRoute;

export const useCurrentRoute = () => useContext(NavigationContext).currentRoute;
