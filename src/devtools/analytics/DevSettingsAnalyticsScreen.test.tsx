import { act, fireEvent, screen } from '@testing-library/react-native';
import { openScreen } from '@/domain/testing/openScreen';
import { pressAlertButton } from '@/platform/screen/alert.web';
import { clearEvents, selectEvents, trackEvent } from '@/state/slices/analytics';
import { toggleDeveloperSettings } from '@/state/slices/devSettings';
import { store } from '@/state/store';
import { DevSettingsAnalyticsScreen } from './DevSettingsAnalyticsScreen';

const track = (name: string, provider: 'Firebase' | 'AppsFlyer' | 'Braze', screenName: string) =>
  store.dispatch(trackEvent({ name, provider, params: { screen_name: screenName, price: 20 } }));

const shownEvents = () => screen.queryAllByText(/ \| Channel: /).length;

const press = (name: string | RegExp) => fireEvent.press(screen.getByRole('button', { name }));

async function open() {
  store.dispatch(clearEvents());
  track('search_performed', 'Firebase', 'Home');
  track('item_opened', 'Braze', 'SearchFeed');
  track('app_opened', 'AppsFlyer', 'Home');
  await openScreen(DevSettingsAnalyticsScreen);
}

test('events are found by name or screen, and by what they were sent to', async () => {
  await open();
  expect(shownEvents()).toBe(3);
  const field = screen.getByLabelText('Search for anything');
  fireEvent.changeText(field, 'SEARCH');
  expect(shownEvents()).toBe(2);

  press('Provider');
  fireEvent.press(await screen.findByRole('checkbox', { name: 'Braze' }));
  await act(async () => press('Apply'));
  expect(await screen.findByText(/item_opened/)).toBeOnTheScreen();
  expect(shownEvents()).toBe(1);

  fireEvent.changeText(field, 'nothing like it');
  expect(screen.getByText('No events logged')).toBeOnTheScreen();
  fireEvent.changeText(field, 'search');
  press('Reset');
  expect(shownEvents()).toBe(2);
});

test('the log stands still while it is read, and is up to date when the sheet opens again', async () => {
  await open();
  press(/item_opened/);
  expect(screen.getByText(/price: /)).toHaveTextContent('price: 20');
  act(() => void track('late', 'Firebase', 'Home'));
  expect(shownEvents()).toBe(3);
  act(() => void store.dispatch(toggleDeveloperSettings()));
  expect(shownEvents()).toBe(4);
  act(() => void store.dispatch(toggleDeveloperSettings()));

  press('Clear events');
  act(() => pressAlertButton('Cancel'));
  expect(shownEvents()).toBe(4);
  press('Clear events');
  act(() => pressAlertButton('Clear'));
  expect(shownEvents()).toBe(0);
  expect(selectEvents(store.getState())).toEqual([]);
});
