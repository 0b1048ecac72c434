import { screen, waitFor } from '@testing-library/react-native';
import { View } from 'react-native';
import { FtueProvider } from '@/domain/first-use/FtueProvider';
import { FtueDictionaryDocument } from '@/graphql/generated/app';
import { GetAuthUserDocument } from '@/graphql/generated/session';
import { openScreen, server } from '../testing/openScreen';
import { PremiumBanner } from './PremiumBanner';

const Page = () => (
  <FtueProvider>
    <PremiumBanner variant="Browse" />
  </FtueProvider>
);

const Slot = () => (
  <View testID="slot">
    <PremiumBanner variant="Browse" />
  </View>
);

const offer = () => screen.queryByText('Get early access to items');

it('offers the membership to visitors and to people without it', async () => {
  await openScreen(Page);
  expect(await screen.findByText('Go Premium')).toBeOnTheScreen();
  screen.unmount();
  await openScreen(Page, { user: { account: { isPremium: false, isPremiumFreeTrialAvailable: true } } });
  expect(await screen.findByText('Try for FREE')).toBeOnTheScreen();
});

it('leaves members alone, and who has had enough of it', async () => {
  await openScreen(Page, { user: { account: { isPremium: true } } });
  expect(offer()).not.toBeOnTheScreen();
  screen.unmount();
  server.answer(FtueDictionaryDocument, { ftueDictionary: { premiumBannersOff: true } });
  await openScreen(Page);
  await waitFor(() => expect(offer()).not.toBeOnTheScreen());
});

it('keeps its room at the next start while nothing is known of a person to whom it was offered', async () => {
  await openScreen(Slot, { user: { account: { isPremium: false } } });
  await waitFor(() => expect(offer()).toBeOnTheScreen());
  screen.unmount();
  server.answer(GetAuthUserDocument, () => new Promise(() => {}));
  await openScreen(Slot);
  expect(screen.getByTestId('slot').children).toHaveLength(1);
  expect(offer()).not.toBeOnTheScreen();
});
