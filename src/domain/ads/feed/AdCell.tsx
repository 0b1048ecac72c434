import type { FeedGridItem } from '@/domain/feed/grid/tileGridItem';
import type { LDFeedItemProps } from '@/domain/feed/LDFeedItem';
import { getBannerHeight } from '../adTileSizes';
import { GoogleAdRow } from '../display/GoogleAdRow';
import { LDGoogleAd } from '../display/LDGoogleAd';
import { LDLocalAd } from '../local/LDLocalAd';
import { DynamicCustomNativeAd } from '../native/DynamicCustomNativeAd';
import { ProductListingAd } from '../product/ProductListingAd';
import { FeedShelfAd } from '../shelf/FeedShelfAd';

interface AdCellProps {
  item: FeedGridItem['item'];
  feedIndex: number;
  onClick: LDFeedItemProps['onClick'];
}

/** Every ad of a feed but promoted listings. One file, so that the first of them brings the code of all. */
export function AdCell({ item, feedIndex, onClick }: AdCellProps) {
  if ('bingAd' in item) {
    return <ProductListingAd tile={item} feedIndex={feedIndex} onClick={() => onClick?.(item, feedIndex)} />;
  }
  if ('localDisplayAd' in item && item.localDisplayAd) {
    return <LDLocalAd localDisplayAd={item.localDisplayAd} feedIndex={feedIndex} />;
  }
  if ('googleDisplayAd' in item && item.googleDisplayAd) {
    const Ad = getBannerHeight(item.googleDisplayAd) ? GoogleAdRow : LDGoogleAd;
    return <Ad source={item.googleDisplayAd} feedIndex={feedIndex} testId="LDGoogleAd" />;
  }
  if ('customNativeAd' in item && item.customNativeAd) {
    return <DynamicCustomNativeAd ad={item.customNativeAd} testId="CustomNativeAd" />;
  }
  return 'tiles' in item ? <FeedShelfAd module={item} /> : null;
}
