import { NavigationContainer, type ParamListBase, StackActions, useRoute } from '@react-navigation/native';
import { act, render, screen } from '@testing-library/react-native';
import { IntlProvider } from 'react-intl';
import { Text } from 'react-native';
import { LDAnalyticsNavigation } from '@/analytics/LDAnalyticsNavigation';
import { LdAnalyticsApp } from '@/analytics/LdAnalyticsApp';
import { LDNavigation } from '@/navigation/LDNavigation';
import { navigationRef } from '@/navigation/navigationRef';
import { useCloseScreen } from '@/navigation/useCloseScreen';
import { useRequiredRouteParams } from '@/navigation/useRouteParams';
import { pressBack } from '@/platform/screen/back.web';
import { createStackNavigator } from './createStackNavigator';
import { LDScreen } from './LDScreen';
import { renderScreens } from './screenTable';
import { useAndroidBackButton } from './useAndroidBackButton';
import { useScreenEvents } from './useScreenEvents';

jest.useFakeTimers();
const trackView = jest.spyOn(LdAnalyticsApp, 'trackScreenView').mockImplementation(() => {});
const trackClick = jest
  .spyOn(LDAnalyticsNavigation, 'trackNavigationButtonClick')
  .mockImplementation(() => {});

const Stack = createStackNavigator<ParamListBase>();
const closers: Record<string, () => void> = {};
const onFocus = jest.fn();
const onBackKey = jest.fn(() => true);

function Plain() {
  const { name } = useRoute();
  useScreenEvents(name);
  closers[name] = useCloseScreen();
  return <Text>{name}</Text>;
}

const Remodelled = () => <LDScreen screenName="Offers" remodel onFocus={onFocus} />;

function Guard() {
  useAndroidBackButton(onBackKey);
  return <Text>Guard</Text>;
}

function Picky() {
  const params = useRequiredRouteParams<{ listing: object }>('listing');
  return params ? <Text>Complete</Text> : null;
}

const screens = renderScreens(Stack, {
  Home: { signedOut: true, screen: Plain },
  List: { signedOut: true, screen: Plain },
  Profile: { signedOut: true, screen: Plain, identifiedBy: ['userId'] },
  Remodelled: { signedOut: true, screen: Remodelled },
  Guard: { signedOut: true, screen: Guard },
  Picky: { signedOut: true, screen: Picky },
});

const stack = () =>
  navigationRef
    .getRootState()
    ?.routes.map(({ name, params }) => [name, ...Object.values(params ?? {})].join(' '));
const move = (action: () => void) => act(action);
const go = (name: string, params?: object) => move(() => navigationRef.navigate(name, params));
const untilFree = () => act(() => jest.advanceTimersByTime(500));

beforeEach(() => {
  render(
    <IntlProvider locale="en">
      <NavigationContainer ref={navigationRef} navigationInChildEnabled>
        <Stack.Navigator>{screens}</Stack.Navigator>
      </NavigationContainer>
    </IntlProvider>,
  );
  untilFree();
  jest.clearAllMocks();
});

afterEach(untilFree);

it('returns to a screen that is open, and opens another person’s beside it', () => {
  go('List');
  go('Profile', { userId: 'a' });
  go('Profile', { userId: 'b' });
  expect(stack()).toEqual(['Home', 'List', 'Profile a', 'Profile b']);
  go('Profile', { userId: 'a' });
  expect(stack()).toEqual(['Home', 'List', 'Profile a']);
  go('Home');
  expect(stack()).toEqual(['Home']);
});

describe('closing a screen when its work is done', () => {
  it('waits for the router and happens once', () => {
    go('List');
    go('Profile', { userId: 'a' });
    move(() => LDNavigation.goBack());
    move(() => {
      closers.List?.();
      closers.List?.();
    });
    expect(stack()).toEqual(['Home', 'List']);
    untilFree();
    expect(stack()).toEqual(['Home']);
  });

  it('leaves alone what was opened since, until people are back', () => {
    go('List');
    go('Profile', { userId: 'a' });
    move(() => closers.List?.());
    untilFree();
    expect(stack()).toEqual(['Home', 'List', 'Profile a']);
    move(() => navigationRef.goBack());
    untilFree();
    expect(stack()).toEqual(['Home']);
  });

  it('leaves alone what lies below a screen that was closed before', () => {
    go('List');
    go('Profile', { userId: 'a' });
    move(() => navigationRef.goBack());
    untilFree();
    move(() => closers.Profile?.());
    untilFree();
    expect(stack()).toEqual(['Home', 'List']);
  });
});

it('closes a screen that lacks what it can’t do without', () => {
  go('Picky', { listing: { id: 1 } });
  expect(screen.getByText('Complete')).toBeOnTheScreen();
  go('Home');
  go('Picky');
  untilFree();
  expect(stack()).toEqual(['Home']);
});

it('asks a screen about the back key only while it is on top', () => {
  go('Guard');
  expect(pressBack()).toBe(true);
  go('List');
  pressBack();
  expect(onBackKey).toHaveBeenCalledTimes(1);
});

it('logs the view of a remodelled screen as it is made, too', () => {
  go('Remodelled');
  const view = ['Offers', 'Remodelled', false];
  expect(trackView.mock.calls).toEqual([view, view]);
  expect(onFocus).toHaveBeenCalledTimes(2);
});

it('logs each view once, and how a screen was left', () => {
  const clicks = () => trackClick.mock.calls.map(([{ elementName }]) => elementName);
  go('List');
  expect(trackView.mock.calls).toEqual([['List', 'List', false]]);
  move(() => navigationRef.goBack());
  expect(clicks()).toEqual(['Back']);
  expect(trackView).toHaveBeenLastCalledWith('Home', 'Home', false);

  go('List');
  const source = navigationRef.getCurrentRoute()?.key;
  move(() => navigationRef.dispatch({ ...StackActions.pop(), source }));
  expect(clicks()).toEqual(['Back', 'SwipeBack']);

  go('List');
  untilFree();
  move(() => LDNavigation.popRootNavigator());
  expect(clicks()).toEqual(['Back', 'SwipeBack']);
});

it('tells a link from the plain start, which has an address too in a browser', () => {
  const openAt = (name: string, path: string) =>
    move(() => navigationRef.resetRoot({ routes: [{ name, path }] }));
  openAt('List', '/list');
  expect(trackView).toHaveBeenLastCalledWith('List', 'List', true);
  openAt('Home', '/');
  expect(trackView).toHaveBeenLastCalledWith('Home', 'Home', false);
});
