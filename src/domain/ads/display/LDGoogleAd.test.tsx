import { act, fireEvent, screen, userEvent } from '@testing-library/react-native';
import { openScreen } from '@/domain/testing/openScreen';
import { playedAds } from '@/platform/services/played/playedAds';
import { adManagerVar } from '../manager/adState';
import type { GoogleDisplayAd } from '../manager/googleDisplayAd';
import { LDGoogleAd } from './LDGoogleAd';

const load = jest.spyOn(playedAds, 'load');
const ad = {
  headline: 'Sofas',
  text: 'New',
  callToAction: 'Shop',
  imageUrl: '',
  clickUrl: 'https://sofas.test',
};

async function show(ldAdId: string) {
  const events = { onAdLoaded: jest.fn(), onAdFailedToLoad: jest.fn(), onAdClicked: jest.fn() };
  const source = { ldAdId, clientId: 'unit', adWidth: 320, adHeight: 50 } as GoogleDisplayAd;
  adManagerVar('configured');
  await openScreen(() => <LDGoogleAd source={source} testId="ad" {...events} />);
  await act(async () =>
    fireEvent(screen.getByTestId('ad'), 'layout', { nativeEvent: { layout: { width: 390 } } }),
  );
  return events;
}

test('tells who shows an ad that it has come, and that it was pressed', async () => {
  load.mockResolvedValue({ ad });
  const events = await show('1');
  expect(events.onAdLoaded).toHaveBeenCalledTimes(1);
  await userEvent.setup().press(await screen.findByRole('link', { name: 'Ad: Sofas. New' }));
  expect(events.onAdClicked).toHaveBeenCalledTimes(1);
  expect(events.onAdFailedToLoad).not.toHaveBeenCalled();
});

test('tells why an ad hasn’t come', async () => {
  const noFill = new Error('No fill');
  load.mockRejectedValue(noFill);
  const events = await show('2');
  expect(events.onAdFailedToLoad).toHaveBeenCalledWith(noFill);
  expect(events.onAdLoaded).not.toHaveBeenCalled();
});
