import { screen, userEvent } from '@testing-library/react-native';
import { openScreen, server } from '@/domain/testing/openScreen';
import { GetOfferWallSettingsDocument } from '@/graphql/generated/ads';
import { OfferWallScreen } from './OfferWallScreen';

it('offers to try again when the address of its page gets lost', async () => {
  await openScreen(OfferWallScreen);
  const retry = await screen.findByRole('button', { name: 'Try again' });
  server.answer(GetOfferWallSettingsDocument, {
    getOfferWallSettings: { webviewUrl: 'https://offers.lindora.test' },
  });
  await userEvent.setup().press(retry);
  expect(screen.queryByText('Network connection lost')).not.toBeOnTheScreen();
});
