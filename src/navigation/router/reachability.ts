import type { NavigationState, PartialState } from '@react-navigation/native';

type State = NavigationState | PartialState<NavigationState>;

/** Whether a navigator on screen can show the route: "/a/b" needs the stack "/a" to be open. */
export function isReachableRoute(route: string, state: State | undefined): boolean {
  if (!state) return false;
  if (state.routeNames?.includes(route)) return true;
  return isReachableRoute(route, state.routes.find(({ name }) => route.startsWith(`${name}/`))?.state);
}

/** Opens a route through its enclosing stacks: "/a/b" becomes "/a" with "/a/b" as its screen. */
export function generateActionParamsForUnreachableRoute(
  route: string,
  params: object,
): { route: string; params: object } {
  const enclosing = route.slice(0, route.lastIndexOf('/'));
  if (!enclosing) return { route, params };
  return generateActionParamsForUnreachableRoute(enclosing, { screen: route, params });
}
