import { getActionFromState, type NavigationState, type PartialState } from '@react-navigation/native';
import type { NavigationContainerReference } from '../navigationRef';
import type { LDUrl } from '../url/LDUrlUtilities';
import { Url } from '../url/Url';
import type { AddressBook } from './AddressBook';
import { getStateFromPath } from './getStateFromPath';

/** Opens the screens that an address stands for; answers whether there are any. */
export function openDeepLink(
  container: NavigationContainerReference,
  { pathname, queryParams }: LDUrl,
  addresses: AddressBook,
): boolean {
  const state = pathname && getStateFromPath(Url.create(pathname, queryParams), addresses);
  if (!state) return false;

  const action = getActionFromState(state, addresses.config);
  // Resetting would draw the tabs anew and lose their place, so screens on top of each other are opened in turn.
  const actions =
    action?.type === 'NAVIGATE' ? [action] : state.routes.map((route) => openRoute(route, addresses));
  const target = container.getRootState()?.key;
  for (const step of actions) if (step) container.dispatch({ ...step, target });
  return true;
}

function openRoute(
  { key: _, ...route }: PartialState<NavigationState>['routes'][number],
  addresses: AddressBook,
) {
  return getActionFromState({ routes: [route] }, addresses.config);
}
