import { findFocusedRoute, type NavigationState, type PartialState } from '@react-navigation/native';
import { readRouteParams } from '../readRouteParams';
import { compilePathPattern } from '../url/pathPattern';
import { Url } from '../url/Url';
import { type AddressBook, isAddressParam, STEP_PARAM } from './AddressBook';

type State = NavigationState | PartialState<NavigationState>;
type Route = State['routes'][number];

/**
 * What the browser's address line shows: the topmost screen that has a path of its own. Dialogs, and screens that
 * need a record or callback, keep the address of the screen below them, to which a reload returns.
 */
export function getPathFromState(state: State, addresses: AddressBook): string {
  const path = pathOfState(state, addresses) ?? '/';
  const step = stepOfFlow(state, addresses);
  return step ? `${path}${path.includes('?') ? '&' : '?'}${STEP_PARAM}=${step}` : path;
}

/**
 * The screen of a flow, such as the sign-in, that lies over an address. Each step is an entry of the browser's history,
 * and when the flow closes, the router looks for the entry below it by the address: were they all the same, "Back"
 * would lead into the flow again.
 */
function stepOfFlow({ routes, index = routes.length - 1 }: State, addresses: AddressBook) {
  const flow = routes[index];
  if (flow?.state?.type !== 'stack') return undefined;
  const ownPath = pathOfState(flow.state, addresses) ?? pathOfRoute(flow, addresses);
  return ownPath ? undefined : findFocusedRoute(flow.state)?.name.replace(/^\//, '');
}

function pathOfState(state: State, addresses: AddressBook): string | undefined {
  const focused = state.index ?? state.routes.length - 1;
  const isStack = !state.type || state.type === 'stack';
  for (const route of state.routes.slice(isStack ? 0 : focused, focused + 1).reverse()) {
    const path = (route.state && pathOfState(route.state, addresses)) ?? pathOfRoute(route, addresses);
    if (path !== undefined) return path;
  }
  return undefined;
}

/** Path of a route; undefined for a screen without one, or if a parameter of the path is missing. */
export function pathOfRoute(
  { name, params }: Pick<Route, 'name' | 'params'>,
  addresses: AddressBook,
): string | undefined {
  const address = addresses.byRoute.get(name);
  if (address?.path === undefined) return undefined;

  const shown = Object.fromEntries(
    Object.entries(readRouteParams(params)).filter(([param, value]) => isAddressParam(address, param, value)),
  );
  const path = `/${Url.reverse(address.path, shown).replace(/^\//, '')}`;
  const pathParams = compilePathPattern(address.path).test(path);
  if (!pathParams) return undefined;
  const query = Object.entries(shown).filter(([param]) => !(param in pathParams));
  return Url.create(path, Object.fromEntries(query));
}
