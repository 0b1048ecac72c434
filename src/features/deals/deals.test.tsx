import { act, screen, userEvent } from '@testing-library/react-native';
import { openScreen, routerIsFree, server, signIn } from '@/domain/testing/openScreen';
import { GetModularFeedDocument } from '@/graphql/generated/feed';
import { navigationRef } from '@/navigation/navigationRef';
import { readRouteParams } from '@/navigation/readRouteParams';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import { DealsRoute } from '@/navigation/routes/search';
import { firebaseAnalytics } from '@/platform/services/firebaseAnalytics';
import { setDealsAlertsEnabled } from '@/state/slices/deals';
import { store } from '@/state/store';
import { DealsTabNavigator } from './DealsTabNavigator';

const user = userEvent.setup();
const press = (name: string) => user.press(screen.getByRole('button', { name }));
const isOn = () => store.getState().deals.dealsAlertsEnabled;

/** Which feeds were asked for. */
const asked = () =>
  server.sent('GetModularFeed').map(({ variables }) => {
    const { searchParams } = variables.input as { searchParams: { key: string; value: string }[] };
    return searchParams.find(({ key }) => key === 'explicit_route')?.value;
  });

beforeEach(async () => {
  store.dispatch(setDealsAlertsEnabled(false));
  server.answer(GetModularFeedDocument, { modularFeed: { looseTiles: [], pageCursor: null, filters: [] } });
  await openScreen(DealsTabNavigator, { route: DealsRoute.Deals, leadsTo: [LDNavigableRoute.AuthStack] });
});

test('each tab asks for its own feed, and not before it is seen', async () => {
  expect(await screen.findByText('No price drops found')).toBeOnTheScreen();
  expect(asked()).toEqual(['PRICE_DROP']);
  await user.press(screen.getByRole('tab', { name: 'Free' }));
  expect(await screen.findByText('No free items found')).toBeOnTheScreen();
  expect(asked()).toEqual(['PRICE_DROP', 'FREE']);
});

test('"Back" leaves the deals from each of their tabs', async () => {
  await user.press(await screen.findByRole('tab', { name: 'Free' }));
  await routerIsFree();
  await press('Back');
  expect(await screen.findByText(/^Home /)).toBeOnTheScreen();
});

test('notifications of deals wait for the sign-in, and go without one', async () => {
  const log = jest.spyOn(firebaseAnalytics, 'logEvent');
  await screen.findByText('No price drops found');
  await press('Get daily deal notifications');
  expect(log).toHaveBeenCalledWith('browse_ui_event', expect.objectContaining({ alert_state: 'SET' }));
  expect(isOn()).toBe(false);
  const { params } = readRouteParams(navigationRef.getCurrentRoute()?.params) as {
    params: { onSuccessfulAuth: () => void };
  };
  await act(async () => {
    signIn();
    navigationRef.goBack();
    params.onSuccessfulAuth();
  });
  expect(await screen.findByText('New deal notifications set')).toBeOnTheScreen();
  expect(isOn()).toBe(true);
  await routerIsFree();
  await press('Turn off daily deal notifications');
  expect(await screen.findByText('New deal notifications removed')).toBeOnTheScreen();
  expect(isOn()).toBe(false);
});
