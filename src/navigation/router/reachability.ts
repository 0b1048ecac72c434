import type { NavigationState, PartialState } from '@react-navigation/native';

type State = NavigationState | PartialState<NavigationState>;

const segmentsOf = (route: string) => route.split('/').filter(Boolean);

/** Whether a navigator on screen can show the route: "/a/b" needs the stack "/a" to be open. */
export function isReachableRoute(route: string, state: State | undefined, prefix = ''): boolean {
  const segments = segmentsOf(route);
  if (!state || segments.length === 0) return false;
  const depth = segmentsOf(prefix).length;
  if (segments.length <= depth + 1) return state.routeNames?.includes(route) ?? false;

  const nextPrefix = `/${segments.slice(0, depth + 1).join('/')}`;
  const enclosing = state.routes.find(({ name }) => name === nextPrefix);
  return isReachableRoute(route, enclosing?.state, nextPrefix);
}

export type NestedTarget = { route: string; params: object };

/** Opens a route through its enclosing stacks: "/a/b" becomes "/a" with "/b" as its screen. */
export function generateActionParamsForUnreachableRoute(segments: string[], params: object): NestedTarget {
  const named = segments.filter(Boolean);
  const route = named.length > 0 ? `/${named.join('/')}` : '';
  if (named.length <= 1) return { route, params };
  return generateActionParamsForUnreachableRoute(named.slice(0, -1), { screen: route, params });
}
