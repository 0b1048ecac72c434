import { PortalProvider } from '@gorhom/portal';
import {
  createNavigationContainerRef,
  NavigationContainer,
  type ParamListBase,
} from '@react-navigation/native';
import { act, render, renderHook, screen, userEvent, waitFor } from '@testing-library/react-native';
import { IntlProvider } from 'react-intl';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { createStackNavigator } from '@/frame/createStackNavigator';
import { useActionSheet } from '@/frame/useActionSheet';
import { Button } from '@/kit/core/Button';
import { Input } from '@/kit/core/form/Input';
import { Select } from '@/kit/core/form/Select';
import { BottomSheetModalProvider, useBottomSheetModal } from '@/kit/core/sheet/BottomSheetModalProvider';
import { InfoTooltip } from '@/kit/core/tooltip/InfoTooltip';
import { layOutAt } from '@/kit/testing/layOutAt';
import { LDNavigation } from '@/navigation/LDNavigation';
import * as linkSources from '@/navigation/links/linkSources';
import { useLinking } from './useLinking';

jest.mock('@/platform/bundle/buildConfig', () => ({
  Config: { WEBSITE: 'https://www.lindora.test', BRANCH_PRIMARY_LINK: 'go.lindora.test' },
}));
jest.mock('./screens/rootScreens', () => {
  const { createAddressBook } = jest.requireActual('@/navigation/links/AddressBook');
  return { addresses: createAddressBook('Home', { Home: { path: '' }, Item: { path: 'item/:id' } }) };
});
const openPath = jest.spyOn(LDNavigation, 'navigateToActionPath').mockResolvedValue();
jest.spyOn(LDNavigation, 'performWhenAvailable').mockImplementation((action) => action());

jest.mock('@/navigation/links/linkSources');
const getInitialURL = jest.mocked(linkSources.getInitialURL);
let arrive: (url: string) => void;
jest.mocked(linkSources.subscribeToLinks).mockImplementation((listener) => {
  arrive = listener;
  return () => undefined;
});

const Stack = createStackNavigator();
const Screen = () => null;

function App({ isOnboarding = false }) {
  const { linking } = useLinking({ shouldDeferDeeplinks: isOnboarding });
  return (
    <NavigationContainer ref={container} linking={linking}>
      <Stack.Navigator>
        <Stack.Screen name="Home" component={Screen} />
        <Stack.Screen name="Item" component={Screen} />
      </Stack.Navigator>
    </NavigationContainer>
  );
}
const container = createNavigationContainerRef<ParamListBase>();

/** Starts the app as on a phone, whose container cuts the app's prefixes off. */
async function start(url: string | undefined, isOnboarding?: boolean) {
  openPath.mockClear();
  getInitialURL.mockResolvedValue(url);
  const app = await render(<App isOnboarding={isOnboarding} />);
  await waitFor(() => expect(container.isReady()).toBe(true));
  return app;
}
const opened = () => openPath.mock.calls.map(([link]) => link);

it.each([
  [undefined, 'Home', []],
  ['ldapp://item/5', 'Item', []],
  ['https://go.lindora.test/item/5', 'Item', []],
  ['https://www.lindora.test/item/5?from=mail', 'Item', []],
  // The router knows the pages of these.
  ['https://www.lindora.test/terms', 'Home', ['https://www.lindora.test/terms']],
  ['https://else.where/item/5', 'Home', ['https://else.where/item/5']],
  ['ldapp://payments/identity/kyc1/', 'Home', ['payments/identity/kyc1/']],
  ['payments/5/receipt/', 'Home', ['payments/5/receipt/']],
])('started by %s, the app shows %s', async (url, screen, links) => {
  const app = await start(url);
  expect(container.getCurrentRoute()?.name).toBe(screen);
  expect(opened()).toEqual(links);
  app.unmount();
});

it('leaves links that come while the app runs to the router, which keeps what is open', async () => {
  const app = await start('ldapp://item/5');
  const links = ['item/6', 'https://www.lindora.test/item/7', 'https://else.where/item/8?a=b'];
  act(() => ['ldapp://item/6', ...links.slice(1)].forEach(arrive));
  expect(opened()).toEqual(links);
  expect(container.getCurrentRoute()?.params).toMatchObject({ id: '5' });
  app.unmount();
});

it('holds links back during the onboarding and opens the latest afterwards', async () => {
  const app = await start('https://www.lindora.test/item/1', true);
  expect(container.getCurrentRoute()?.name).toBe('Home');
  app.rerender(<App />);
  expect(opened()).toEqual(['https://www.lindora.test/item/1']);

  app.rerender(<App isOnboarding />);
  act(() => ['/item/2', 'https://www.lindora.test/item/3'].forEach(arrive));
  expect(opened()).toHaveLength(1);
  app.rerender(<App />);
  expect(opened()).toEqual(['https://www.lindora.test/item/1', 'https://www.lindora.test/item/3']);
  app.unmount();
});

it('shows the held link as the address until the onboarding is over', () => {
  const { result, rerender } = renderHook(useLinking, { initialProps: { shouldDeferDeeplinks: true } });
  const address = () => result.current.linking.getPathFromState?.({ routes: [{ name: 'Home' }] });
  expect(address()).toBe('/');
  result.current.linking.getStateFromPath?.('/item/5');
  expect(address()).toBe('/item/5');
  rerender({ shouldDeferDeeplinks: false });
  expect(address()).toBe('/');
});

const choices = { options: ['Share', 'Cancel'], cancelButtonIndex: 1 };
const onChoice = jest.fn();
const hidden = { includeHiddenElements: true };
const labels = { more: 'More', offer: 'Offer' };
const phone = {
  frame: { x: 0, y: 0, width: 390, height: 844 },
  insets: { top: 0, left: 0, right: 0, bottom: 0 },
};

function Openers() {
  const { show: showChoices } = useActionSheet();
  const { show: showSheet } = useBottomSheetModal();
  const offer = { name: 'Offer', content: () => <Input aria-label="Price" /> };
  return (
    <>
      <Button onClick={() => showChoices(choices, onChoice)}>{labels.more}</Button>
      <Button onClick={() => showSheet(offer)}>{labels.offer}</Button>
      <Select aria-label="Order" options={[{ value: 'new', label: 'Newest' }]} />
      <InfoTooltip text="Counted daily" />
    </>
  );
}

it('closes action sheets, selects and tooltips for a link, but no sheet with typed text', async () => {
  layOutAt(0, 0, 300, 48);
  const app = await start(undefined);
  render(
    <IntlProvider locale="en">
      <SafeAreaProvider initialMetrics={phone}>
        <PortalProvider>
          <BottomSheetModalProvider>
            <Openers />
          </BottomSheetModalProvider>
        </PortalProvider>
      </SafeAreaProvider>
    </IntlProvider>,
  );
  const open = (name: string) => userEvent.press(screen.getByRole('button', { name }));
  const follow = () => act(async () => arrive('https://www.lindora.test/item/7'));

  await open('More');
  await screen.findByRole('button', { name: 'Share' });
  await follow();
  expect(screen.queryByRole('button', { name: 'Share' })).not.toBeOnTheScreen();
  expect(onChoice.mock.calls).toEqual([[1]]);

  await open('Order');
  await screen.findByRole('menuitem', { name: 'Newest' });
  await follow();
  expect(screen.queryByRole('menuitem')).not.toBeOnTheScreen();

  await open('Info');
  await screen.findByText('Counted daily', hidden);
  await follow();
  expect(screen.queryByText('Counted daily', hidden)).not.toBeOnTheScreen();

  await open('Offer');
  await userEvent.type(await screen.findByLabelText('Price'), '40');
  await follow();
  expect(screen.getByLabelText('Price')).toHaveDisplayValue('40');
  expect(opened()).toHaveLength(4);
  app.unmount();
});
