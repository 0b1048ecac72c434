import { NavigationRouteContext, type NavigationState, type PartialState } from '@react-navigation/native';
import { use } from 'react';
import { navigationRef } from './navigationRef';

const holds = (state: NavigationState | PartialState<NavigationState> | undefined, key: string): boolean =>
  state?.routes.some((route) => route.key === key || holds(route.state, key)) ?? false;

/** Tells, once an answer has come, whether the screen that waited for it has been left. */
export function useHasLeft() {
  const screen = use(NavigationRouteContext);
  return () =>
    screen !== undefined && navigationRef.isReady() && !holds(navigationRef.getRootState(), screen.key);
}
