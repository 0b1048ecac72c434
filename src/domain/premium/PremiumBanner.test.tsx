import { screen, waitFor } from '@testing-library/react-native';
import { FtueProvider } from '@/domain/first-use/FtueProvider';
import { FtueDictionaryDocument } from '@/graphql/generated/app';
import { openScreen, server } from '../testing/openScreen';
import { PremiumBanner } from './PremiumBanner';

const Page = () => (
  <FtueProvider>
    <PremiumBanner variant="Browse" />
  </FtueProvider>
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
