import type { ParamListBase, TypedNavigator } from '@react-navigation/native';
import type { StackNavigationOptions, StackTypeBag } from '@react-navigation/stack';
import type { ComponentType } from 'react';
import type { ScreenAddress, ScreenAddresses } from '@/navigation/links/AddressBook';
import { readRouteParams } from '@/navigation/readRouteParams';
import { LazyScreen, loadScreen, type ScreenLoader } from './LazyScreen';

export type ScreenEntry = ({ load: ScreenLoader } | { screen: ComponentType }) & {
  /** Only a screen with a path of its own is found by links and reloads. */
  address?: ScreenAddress;
  /**
   * The parameters by which one such screen differs from another, the most telling first: two people's profiles are
   * two screens, and an open one is returned to.
   */
  identifiedBy?: readonly string[];
  options?: StackNavigationOptions;
  /** People open it next: its code is fetched as soon as the first screen has settled. */
  isLikelyNext?: boolean;
};

/** The screens of a stack by route name. Their code is loaded when they open, or with the app: the first thing seen. */
export type ScreenTable = Record<string, ScreenEntry>;

const identify = (names: readonly string[]) => (route: { params?: object }) => {
  const params = new Map(Object.entries(readRouteParams(route.params)));
  const name = names.find((candidate) => params.get(candidate));
  return name && `${name}:${params.get(name)}`;
};

/** To be called once, outside of components: screens whose elements are new draw themselves anew. */
export const renderScreens = (Stack: TypedNavigator<StackTypeBag<ParamListBase>>, table: ScreenTable) =>
  Object.entries(table).map(([name, { identifiedBy, options, ...entry }]) => (
    <Stack.Screen key={name} name={name} options={options} getId={identifiedBy && identify(identifiedBy)}>
      {(props) => ('screen' in entry ? <entry.screen /> : <LazyScreen load={entry.load} {...props} />)}
    </Stack.Screen>
  ));

export const addressesOf = (table: ScreenTable): ScreenAddresses =>
  Object.fromEntries(
    Object.entries(table).flatMap(([name, { address }]) => (address ? [[name, address]] : [])),
  );

/** One that can't be fetched now is asked for again when it opens. */
export function fetchLikelyScreens(table: ScreenTable) {
  for (const entry of Object.values(table)) {
    if (entry.isLikelyNext && 'load' in entry) loadScreen(entry.load).catch(() => undefined);
  }
}
