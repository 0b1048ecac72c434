import { screen, userEvent } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { openScreen, routerIsFree } from '@/domain/testing/openScreen';
import { EventUrlType } from '@/graphql/generated/schema';
import { callPixel } from '@/platform/network/pixel';
import { clickReturns } from '../tracking/clickReturns';
import { CustomNativeAd } from './CustomNativeAd';

jest.mock('@/platform/network/pixel', () => ({ callPixel: jest.fn().mockResolvedValue(undefined) }));
const mockNavigateToItemDetail = jest.fn();
jest.mock('@/domain/listing/useItemDetailNavigation', () => ({
  useItemDetailNavigation: () => ({ navigateToItemDetail: mockNavigateToItemDetail }),
}));

const CLICK = 'https://ads.test/click';
const RETURN = 'https://ads.test/return';

const ad = {
  ldAdId: '1',
  templateId: 'ld_pla-1.0.0',
  adSettings: { repeatClickRefractoryPeriodMillis: 60_000 },
  eventUrls: [
    { eventType: EventUrlType.ItemClick, urls: [CLICK] },
    { eventType: EventUrlType.ClickReturn, urls: [RETURN] },
  ],
  templateData: [
    {
      key: 'listing_tiles',
      value: JSON.stringify([
        { listing_id: '11', listing_title: 'Lamp' },
        { listing_id: '12', listing_title: 'Desk' },
      ]),
    },
  ],
} as unknown as ComponentProps<typeof CustomNativeAd>['ad'];

test('each listing of an ad counts by itself, and nobody returns from a page of the app', async () => {
  await openScreen(() => <CustomNativeAd ad={ad} testId="ad" />);
  await routerIsFree();
  const user = userEvent.setup();
  await user.press(screen.getByRole('button', { name: 'Lamp' }));
  await user.press(screen.getByRole('button', { name: 'Desk' }));
  expect(mockNavigateToItemDetail.mock.calls.map(([{ listingId }]) => listingId)).toEqual(['11', '12']);
  expect(jest.mocked(callPixel).mock.calls.map(([url]) => url)).toEqual([
    `${CLICK}?cta_resource_id=11`,
    `${CLICK}?cta_resource_id=12`,
  ]);

  const reportReturn = jest.fn();
  clickReturns.report(RETURN, reportReturn);
  expect(reportReturn).not.toHaveBeenCalled();
});
