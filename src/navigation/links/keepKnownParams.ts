import type { NavigationState, PartialState } from '@react-navigation/native';
import { type AddressBook, isAddressParam, type ScreenAddress } from './AddressBook';
import { pathOfRoute } from './getPathFromState';

type State = PartialState<NavigationState>;

/**
 * An address may say which thing to show, never what the thing is: a title, price or text that came with a link
 * would stand on the screen as if the app had said it.
 */
export function keepKnownParams(state: State, addresses: AddressBook): State {
  return {
    ...state,
    routes: state.routes.map((route) => {
      const params = route.params && knownParams(route.params, addresses.byRoute.get(route.name) ?? {});
      return {
        ...route,
        ...(route.state && { state: keepKnownParams(route.state, addresses) }),
        ...(params && { params }),
        // The path is rebuilt too: the browser would still show the dropped parameters.
        ...(route.path && { path: pathOfRoute({ name: route.name, params }, addresses) ?? route.path }),
      };
    }),
  };
}

/** `props` is what the router itself wraps parameters in; from an address it comes as text and is dropped. */
const knownParams = (params: object, address: ScreenAddress): object =>
  Object.fromEntries(
    Object.entries(params).flatMap(([name, value]) => {
      // "?props" without a value comes as null.
      if (name === 'props' && typeof value === 'object' && value)
        return [[name, knownParams(value, address)]];
      return isAddressParam(address, name, value) ? [[name, value]] : [];
    }),
  );
