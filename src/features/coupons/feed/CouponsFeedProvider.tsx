import { type PropsWithChildren, useState } from 'react';
import { FeedContentType } from '@/config/FeedContentType';
import type { FeedPresentation } from '@/domain/feed/FeedContext';
import { FeedProvider } from '@/domain/feed/FeedProvider';
import type { SearchParams } from '@/domain/feed/searchParams';
import { GetCouponsFeedDocument } from '@/graphql/generated/coupons';
import { useRouteParams } from '@/navigation/useRouteParams';
import { device } from '@/platform/device/device';
import { CouponsFeedContext, type SelectedCouponData } from './CouponsFeedContext';

const query = { document: GetCouponsFeedDocument };

const couponsFeedPresentation: FeedPresentation = {
  columnCount: device.isTablet ? 2 : 1,
  showDetailsOnTiles: true,
};

/** The coupons around the place where people search, and the one they have opened. */
export function CouponsFeedProvider({ children }: PropsWithChildren) {
  const params = useRouteParams<SearchParams>();
  const [selected, setSelectedCouponData] = useState<SelectedCouponData | null>(null);
  return (
    <FeedProvider
      query={query}
      params={params}
      cacheKeyPrefix="couponsFeed"
      feedContentType={FeedContentType.Coupons}
      feedPresentation={couponsFeedPresentation}
    >
      <CouponsFeedContext value={{ ...selected, setSelectedCouponData }}>{children}</CouponsFeedContext>
    </FeedProvider>
  );
}
