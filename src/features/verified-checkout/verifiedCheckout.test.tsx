import { screen, userEvent } from '@testing-library/react-native';
import { experimentClient, forceExperiments } from '@/config/experiments/experimentClient';
import { openScreen, routerIsFree, server } from '@/domain/testing/openScreen';
import { StartAutosVerifiedCheckoutDocument } from '@/graphql/generated/verified-checkout';
import { LDCommonNavs } from '@/navigation/LDCommonNavs';
import { AutosRoute } from '@/navigation/routes/itemDetail';
import { browserTab } from '@/platform/other-apps/browserTab';
import { AutosStartVerifiedCheckoutScreen } from './AutosStartVerifiedCheckoutScreen';
import { AutosVerifiedCheckoutScreen } from './AutosVerifiedCheckoutScreen';

const presentError = jest.spyOn(LDCommonNavs, 'presentError').mockReturnValue();
const landingUrl = 'https://caramel.test/sales/1';

beforeEach(() => forceExperiments({ autos_verified_checkout: { enabled: true } }));
afterEach(() => {
  forceExperiments({});
  jest.restoreAllMocks();
});

const open = (userId: number) =>
  openScreen(AutosStartVerifiedCheckoutScreen, {
    route: AutosRoute.AutosStartVerifiedCheckout,
    params: { listingId: 'car-1', buyerId: '7', sellerId: '105' },
    user: { id: userId },
    screens: { [AutosRoute.AutosVerifiedCheckout]: AutosVerifiedCheckoutScreen },
  });

const press = (name: string) => userEvent.setup().press(screen.getByRole('button', { name }));

test('a buyer tries again after a failure, and comes back from the partner to where they were', async () => {
  server.answer(StartAutosVerifiedCheckoutDocument, { startAutosVerifiedCheckout: { landingUrl: '' } });
  await open(7);
  expect(screen.getByRole('heading', { name: "Ready to buy? Here's how:" })).toBeOnTheScreen();
  await press('Start checkout');
  expect(presentError).toHaveBeenCalledWith({
    error: expect.objectContaining({ explanation: { message: 'Failed to start verified checkout' } }),
  });

  server.answer(StartAutosVerifiedCheckoutDocument, { startAutosVerifiedCheckout: { landingUrl } });
  await press('Start checkout');
  expect(server.sent('StartAutosVerifiedCheckout').at(-1)?.variables).toEqual({
    input: { listingId: 'car-1', buyerId: '7', sellerId: '105' },
  });
  expect(await screen.findByTestId('AutosVerifiedCheckoutScreen')).toBeOnTheScreen();
  await routerIsFree();
  await press('Close');
  expect(await screen.findByText('Home {}')).toBeOnTheScreen();
});

test('a seller’s screen stays until the browser with the partner’s page is closed', async () => {
  jest.spyOn(experimentClient, 'checkGate').mockReturnValue(true);
  let closeTab = () => {};
  const openTab = jest.spyOn(browserTab, 'open').mockReturnValue(
    new Promise((resolve) => {
      closeTab = resolve;
    }),
  );
  server.answer(StartAutosVerifiedCheckoutDocument, { startAutosVerifiedCheckout: { landingUrl } });
  await open(105);
  const title = 'Securely sell this vehicle with Lindora Verified Checkout';
  await press('Start checkout');
  expect(openTab).toHaveBeenCalledWith(landingUrl, expect.anything());
  expect(screen.getByRole('heading', { name: title })).toBeOnTheScreen();
  closeTab();
  expect(await screen.findByText('Home {}')).toBeOnTheScreen();
});
