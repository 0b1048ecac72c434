import type { ParamListBase, PathConfig, PathConfigMap } from '@react-navigation/native';

/**
 * Which screen stands behind which address, in the nesting of the navigators.
 *
 * An address comes from outside: besides the path's own parameters a screen gets only those that `query` names.
 */
export type ScreenAddresses = Record<string, ScreenAddress>;

export type ScreenAddress = {
  path?: string;
  /** Further paths that lead to the screen. */
  alias?: string[];
  query?: readonly string[] | 'any';
  /** The screen below the opened one, for the way back. */
  initialRouteName?: string;
  screens?: ScreenAddresses;
};

export type AddressBook = {
  /** Linking configuration for the navigation container. */
  config: { initialRouteName: string; screens: PathConfigMap<ParamListBase> };
  /** Addresses by route name, whatever the nesting. */
  byRoute: ReadonlyMap<string, ScreenAddress>;
};

export function createAddressBook(initialRouteName: string, screens: ScreenAddresses): AddressBook {
  return {
    config: { initialRouteName, screens: pathConfigOf(screens) },
    byRoute: new Map(flatten(screens)),
  };
}

const pathConfigOf = (screens: ScreenAddresses): PathConfigMap<ParamListBase> =>
  Object.fromEntries(
    Object.entries(screens).map(([name, { query: _, screens: nested, ...address }]) => {
      const config: PathConfig<ParamListBase> = {
        ...address,
        ...(nested && { screens: pathConfigOf(nested) }),
      };
      return [name, config];
    }),
  );

const flatten = (screens: ScreenAddresses): [string, ScreenAddress][] =>
  Object.entries(screens).flatMap(([name, address]) => [
    [name, address] as [string, ScreenAddress],
    ...flatten(address.screens ?? {}),
  ]);

export const STEP_PARAM = 'step';

/** Parameters that the router and the navigators read themselves; screens get none from an address. */
const RESERVED_PARAMS = ['details', 'params', 'props', 'screen', STEP_PARAM];

const LONGEST_TEXT = 300;

const pathParamsOf = (path: string) => path.match(/:\w+/g)?.map((param) => param.slice(1)) ?? [];

/** Whether an address may carry the parameter to and from the screen. */
export function isAddressParam(
  { path = '', alias = [], query = [] }: ScreenAddress,
  name: string,
  value: unknown,
) {
  const isShort = (typeof value === 'string' && value.length <= LONGEST_TEXT) || typeof value === 'number';
  if (!isShort || RESERVED_PARAMS.includes(name)) return false;
  return query === 'any' || [path, ...alias].flatMap(pathParamsOf).concat(query).includes(name);
}
