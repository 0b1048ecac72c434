import { type ReactNode, Suspense } from 'react';
import { getBannerHeight } from '@/domain/ads/adTileSizes';
import { ModularFeedTileType } from '@/graphql/generated/schema';
import { lazyPart } from '@/kit/core/lazyPart';
import { SkeletonBox, SkeletonContainer } from '@/kit/core/Skeleton';
import type { GridInfo } from '@/kit/native/LDGrid';
import { FEED_ITEM_BORDER_RADIUS, LDFeedItem, type LDFeedItemProps } from '../LDFeedItem';
import type { FeedTile } from '../tiles';
import { AnchorPositions, getAnchorPosition } from '../useGetAnchorIndex';
import { EmptyStateCell } from './EmptyStateCell';
import { FeedCarouselModule } from './FeedCarouselModule';
import { FeedModuleFooter } from './FeedModuleFooter';
import { FeedModuleHeader } from './FeedModuleHeader';
import { LDFeedBanner } from './LDFeedBanner';
import { ModularFeedModuleTileTypes } from './moduleGridItems';
import { type FeedGridItem, PLACEHOLDER } from './tileGridItem';

type Item = FeedGridItem['item'];

/** What all listings of one grid have in common. */
export type ListingCellProps = Pick<
  LDFeedItemProps,
  | 'onClick'
  | 'shouldShowDetails'
  | 'shouldHidePrice'
  | 'presentationModifiers'
  | 'priceBadgeEnabled'
  | 'baseTestID'
>;

interface FeedCellProps {
  item: Item;
  feedIndex: number;
  gridInfo: GridInfo;
  listingProps: ListingCellProps;
  /** Hears of presses on cells that report their clicks by themselves, such as jobs. */
  onClickFeedItem: (tile: FeedTile, feedIndex: number) => void;
}

const {
  ModularFeedModuleHeader,
  ModularFeedModuleFooter,
  ModularFeedModuleCarousel,
  ModularFeedModuleShelf,
} = ModularFeedModuleTileTypes;

/** Search alerts exist in searches only: the first page does without their code. */
const SearchAlertCell = lazyPart(() =>
  import('../alert/SearchAlertCell').then((module) => module.SearchAlertCell),
);

function drawListing({ item, feedIndex, gridInfo: { col, colSpan, columns }, listingProps }: FeedCellProps) {
  if (!('listing' in item)) return null;
  const props = { ...listingProps, tile: item, feedIndex, hideRightBorder: col + colSpan === columns };
  if (item.tileType !== ModularFeedTileType.Ad_1P) return <LDFeedItem {...props} />;
  return (
    <Suspense fallback={<LDFeedItem {...props} isPromoted />}>
      <LDFeedSellerAd {...props} columnSpan={colSpan} />
    </Suspense>
  );
}

const LDFeedSellerAd = lazyPart(
  () => import('@/domain/ads/feed/LDFeedSellerAd').then((module) => module.LDFeedSellerAd),
  ({ error: _, ...props }) => <LDFeedItem {...props} isPromoted />,
);

const AdCell = lazyPart(() => import('@/domain/ads/feed/AdCell').then((module) => module.AdCell));

const drawShape = (height: number | '100%' = '100%') => (
  <SkeletonBox height={height} borderRadius={FEED_ITEM_BORDER_RADIUS} />
);
const shape = drawShape();

/** Ads: the place is as large as the ad will be, whenever it comes. */
const drawAd = ({ item, feedIndex, listingProps }: FeedCellProps) => (
  <Suspense fallback={'googleDisplayAd' in item ? drawShape(getBannerHeight(item.googleDisplayAd)) : shape}>
    <AdCell item={item} feedIndex={feedIndex} onClick={listingProps.onClick} />
  </Suspense>
);

const JobsFeedListItem = lazyPart(() =>
  import('@/domain/jobs/rows/JobsFeedListItem').then((module) => module.JobsFeedListItem),
);

/** Cells by the kind of entry. Kinds without one take no room in the feed. */
const cells: Partial<Record<Item['tileType'], (props: FeedCellProps) => ReactNode>> = {
  [ModularFeedTileType.Listing]: drawListing,
  [ModularFeedTileType.Ad_1P]: drawListing,
  [ModularFeedTileType.Ad_1PLocalDisplay]: drawAd,
  [ModularFeedTileType.Ad_3PBing]: drawAd,
  [ModularFeedTileType.Ad_3PGoogleDisplay]: drawAd,
  [ModularFeedTileType.AdCustomNative]: drawAd,
  [ModularFeedModuleShelf]: drawAd,
  [ModularFeedTileType.Banner]: ({ item }) => <LDFeedBanner title={'title' in item ? item.title : null} />,
  [ModularFeedTileType.SearchAlert]: ({ feedIndex }) => (
    <Suspense>
      <SearchAlertCell feedIndex={feedIndex} />
    </Suspense>
  ),
  [ModularFeedTileType.Job]: ({ item, feedIndex, onClickFeedItem }) =>
    'job' in item && (
      <Suspense>
        <JobsFeedListItem item={item} index={feedIndex} onClick={onClickFeedItem} />
      </Suspense>
    ),
  [ModularFeedTileType.EmptyState]: ({ item }) => 'iconType' in item && <EmptyStateCell tile={item} />,
  [ModularFeedModuleHeader]: ({ item }) => 'module' in item && <FeedModuleHeader module={item.module} />,
  [ModularFeedModuleFooter]: ({ item }) => 'module' in item && <FeedModuleFooter module={item.module} />,
  [ModularFeedModuleCarousel]: ({ item, feedIndex: _, ...props }) =>
    'tiles' in item && (
      <FeedCarouselModule
        module={item}
        gridInfo={props.gridInfo}
        renderTileItem={(entry, index) => <FeedCell {...props} item={entry.item} feedIndex={index} />}
      />
    ),
  // Placeholders: one of them says for all that the feed loads.
  [PLACEHOLDER]: ({ feedIndex }) =>
    feedIndex === 0 ? <SkeletonContainer cx={{ height: '100%' }}>{shape}</SkeletonContainer> : shape,
};

/** Anchored ads stay above the feed and don't come again in it. */
const isAnchored = (item: Item) =>
  'googleDisplayAd' in item && getAnchorPosition(item) === AnchorPositions.Top;

export const canDraw = (item: Item) => item.tileType in cells && !isAnchored(item);

export const FeedCell = (props: FeedCellProps) => cells[props.item.tileType]?.(props);
