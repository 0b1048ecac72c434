import { CommonActions, StackActions } from '@react-navigation/native';
import { selectHasAuthTokens } from '@/state/slices/auth';
import { store } from '@/state/store';
import { LDNavigation } from './LDNavigation';
import { generateActionParamsForUnreachableRoute, isReachableRoute } from './router/reachability';
import type { NavigationMethod, NavigationPayload, PathHandler } from './router/types';
import { LDNavigableRoute } from './routes/LDNavigableRoute';

type Guard = (payload: NavigationPayload) => Promise<boolean>;

const actions = {
  navigate: CommonActions.navigate,
  push: StackActions.push,
  replace: StackActions.replace,
} satisfies Record<NavigationMethod, (name: string, params?: object) => object>;

/** Shows a route, through the stacks that enclose it. A refused move goes to the redirect route, if there is one. */
export function generatePathHandler(
  route: string,
  method: NavigationMethod = 'navigate',
  guard?: Guard,
  redirectRoute?: string,
): PathHandler {
  return async (container, payload) => {
    const { lockContext, navMethodOverride, navigationCompletionCallback } = payload.details.metaData;
    if (guard && !(await guard(payload))) {
      if (!redirectRoute) return false;
      LDNavigation.navigateToRoute(redirectRoute, undefined, {
        redirectedFrom: { route, payload },
        lockContext,
      });
      return true;
    }
    const isReachable = !route.startsWith('/') || isReachableRoute(route, container.getRootState());
    const target = isReachable
      ? { route, params: payload }
      : generateActionParamsForUnreachableRoute(route, payload);
    container.dispatch(actions[navMethodOverride ?? method](target.route, target.params));
    navigationCompletionCallback?.(lockContext ?? '');
    return true;
  };
}

/** Sign-in is checked when the move is made: the one resumed after signing in must not ask again. */
const isSignedIn: Guard = async () => selectHasAuthTokens(store.getState());

/** Shows a route to signed-in people. Others sign in first, and then the move is resumed. */
export const generateAuthPathHandler = (route: string, method?: NavigationMethod): PathHandler =>
  generatePathHandler(route, method, isSignedIn, LDNavigableRoute.AuthLanding);
