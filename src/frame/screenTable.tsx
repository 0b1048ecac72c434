import type { ParamListBase, TypedNavigator } from '@react-navigation/native';
import type { StackNavigationOptions, StackScreenProps, StackTypeBag } from '@react-navigation/stack';
import type { ComponentType } from 'react';
import { ScreenProvider } from '@/kit/core/screen/ScreenContext';
import type { ScreenAddress, ScreenAddresses } from '@/navigation/links/AddressBook';
import { readRouteParams } from '@/navigation/readRouteParams';
import { selectHasAuthTokens } from '@/state/slices/auth';
import { store } from '@/state/store';
import { LazyScreen, loadScreen, type ScreenLoader } from './LazyScreen';
import { BottomSheetModalOptions } from './presets';
import { withAuth } from './withAuth';

export type ScreenEntry = ({ load: ScreenLoader } | { screen: ComponentType }) & {
  /** Only a screen with a path of its own is found by links and reloads. */
  address?: ScreenAddress;
  /**
   * The parameters by which one such screen differs from another, the most telling first: two people's profiles are
   * two screens, and an open one is returned to.
   */
  identifiedBy?: readonly string[];
  /** Open to signed-out people. All other screens ask people to sign in first, and then go on. */
  signedOut?: true;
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

type RoutedComponent = ComponentType<StackScreenProps<ParamListBase>>;

function componentOf(entry: ScreenEntry): RoutedComponent {
  if ('load' in entry) return (props) => <LazyScreen load={entry.load} {...props} />;
  const { screen: Screen } = entry;
  return () => <Screen />;
}

/** Names the screen for what it reports before it has drawn its own frame, as sheets do. */
const withName =
  (name: string, Screen: RoutedComponent): RoutedComponent =>
  (props) => (
    <ScreenProvider name={name}>
      <Screen {...props} />
    </ScreenProvider>
  );

/** To be called once, outside of components: screens whose elements are new draw themselves anew. */
export const renderScreens = (Stack: TypedNavigator<StackTypeBag<ParamListBase>>, table: ScreenTable) =>
  Object.entries(table).map(([name, entry]) => {
    const Component = withName(name, componentOf(entry));
    return (
      <Stack.Screen
        key={name}
        name={name}
        component={entry.signedOut ? Component : withAuth(Component)}
        options={entry.signedOut ? entry.options : () => withoutSignInGap(entry.options)}
        getId={entry.identifiedBy && identify(entry.identifiedBy)}
      />
    );
  });

/** Until somebody has signed in the screen is empty: what lies below it stays in sight while the sign-in rises. */
const withoutSignInGap = (options?: StackNavigationOptions): StackNavigationOptions =>
  selectHasAuthTokens(store.getState()) ? { ...options } : { ...options, ...BottomSheetModalOptions };

/** Whether the router sends people to the sign-in first. A flow's own table tells about the screens in it. */
export const asksForSignIn = (route: string, table: ScreenTable) =>
  Object.entries(table).some(([name, entry]) => !entry.signedOut && `${route}/`.startsWith(`${name}/`));

export const addressesOf = (table: ScreenTable): ScreenAddresses =>
  Object.fromEntries(
    Object.entries(table).flatMap(([name, { address }]) => (address ? [[name, address]] : [])),
  );

/** Fetches the code of screens that haven't been opened yet. What fails is fetched again when the screen opens. */
export function fetchScreens(table: ScreenTable, names: readonly string[]) {
  for (const name of names) {
    const entry = table[name];
    if (entry && 'load' in entry) loadScreen(entry.load).catch(() => undefined);
  }
}

export const fetchLikelyScreens = (table: ScreenTable) =>
  fetchScreens(
    table,
    Object.keys(table).filter((name) => table[name]?.isLikelyNext),
  );
