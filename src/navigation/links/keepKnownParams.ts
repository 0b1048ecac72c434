import type { NavigationState, PartialState } from '@react-navigation/native';
import type { AddressBook, ScreenAddress } from './AddressBook';

type State = PartialState<NavigationState>;

const LONGEST_TEXT = 300;

const pathParamsOf = (path: string) => path.match(/:\w+/g)?.map((param) => param.slice(1)) ?? [];

/** Whether an address may carry the parameter to and from the screen. */
export function isAddressParam(
  { path = '', alias = [], query = [] }: ScreenAddress,
  name: string,
  value: unknown,
) {
  const isShort = (typeof value === 'string' && value.length <= LONGEST_TEXT) || typeof value === 'number';
  return isShort && (query === 'any' || [path, ...alias].flatMap(pathParamsOf).concat(query).includes(name));
}

/**
 * An address may say which thing to show, never what the thing is: a title, price or text that came with a link
 * would stand on the screen as if the app had said it.
 */
export function keepKnownParams(state: State, addresses: AddressBook): State {
  return {
    ...state,
    routes: state.routes.map((route) => ({
      ...route,
      ...(route.state && { state: keepKnownParams(route.state, addresses) }),
      ...(route.params && { params: knownParams(route.params, addresses.byRoute.get(route.name) ?? {}) }),
    })),
  };
}

const knownParams = (params: object, address: ScreenAddress): object =>
  Object.fromEntries(
    Object.entries(params)
      .map(([name, value]) => [name, name === 'props' ? knownParams(value, address) : value])
      .filter(([name, value]) => name === 'props' || isAddressParam(address, name, value)),
  );
