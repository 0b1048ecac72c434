import { lazy, type ReactNode, Suspense } from 'react';
import { ModularFeedTileType } from '@/graphql/generated/schema';
import { SkeletonBox, SkeletonContainer } from '@/kit/core/Skeleton';
import type { GridInfo } from '@/kit/native/LDGrid';
import { FEED_ITEM_BORDER_RADIUS, LDFeedItem, type LDFeedItemProps } from '../LDFeedItem';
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
}

const { ModularFeedModuleHeader, ModularFeedModuleFooter, ModularFeedModuleCarousel } =
  ModularFeedModuleTileTypes;

/** Only searches have it: the first page does without its code. */
const SearchAlertCell = lazy(() =>
  import('../alert/SearchAlertCell').then((module) => ({ default: module.SearchAlertCell })),
);

const drawListing = ({ item, feedIndex, gridInfo: { col, colSpan, columns }, listingProps }: FeedCellProps) =>
  'listing' in item && (
    <LDFeedItem
      {...listingProps}
      tile={item}
      feedIndex={feedIndex}
      hideRightBorder={col + colSpan === columns}
      isPromoted={item.tileType === ModularFeedTileType.Ad_1P}
    />
  );

const JobsFeedListItem = lazy(() =>
  import('@/domain/jobs/rows/JobsFeedListItem').then((module) => ({ default: module.JobsFeedListItem })),
);

const EmptyStateBanner = lazy(() =>
  import('@/domain/jobs/rows/EmptyStateBanner').then((module) => ({ default: module.EmptyStateBanner })),
);

/** One line for each kind of entry. Kinds without one take no room in the feed. */
const cells: Partial<Record<Item['tileType'], (props: FeedCellProps) => ReactNode>> = {
  [ModularFeedTileType.Listing]: drawListing,
  [ModularFeedTileType.Ad_1P]: drawListing,
  [ModularFeedTileType.Banner]: ({ item }) => <LDFeedBanner title={'title' in item ? item.title : null} />,
  [ModularFeedTileType.SearchAlert]: ({ feedIndex }) => (
    <Suspense>
      <SearchAlertCell feedIndex={feedIndex} />
    </Suspense>
  ),
  [ModularFeedTileType.Job]: ({ item, feedIndex }) =>
    'job' in item && (
      <Suspense>
        <JobsFeedListItem item={item} index={feedIndex} />
      </Suspense>
    ),
  [ModularFeedTileType.EmptyState]: ({ item }) =>
    'iconType' in item && (
      <Suspense>
        <EmptyStateBanner tile={item} />
      </Suspense>
    ),
  [ModularFeedModuleHeader]: ({ item }) => 'module' in item && <FeedModuleHeader module={item.module} />,
  [ModularFeedModuleFooter]: ({ item }) => 'module' in item && <FeedModuleFooter module={item.module} />,
  [ModularFeedModuleCarousel]: ({ item, gridInfo, listingProps }) =>
    'tiles' in item && (
      <FeedCarouselModule
        module={item}
        gridInfo={gridInfo}
        renderTileItem={(entry, index) => (
          <FeedCell item={entry.item} feedIndex={index} gridInfo={gridInfo} listingProps={listingProps} />
        )}
      />
    ),
  [PLACEHOLDER]: ({ feedIndex }) => {
    const shape = <SkeletonBox height="100%" borderRadius={FEED_ITEM_BORDER_RADIUS} />;
    // One of them says for all that the feed loads.
    return feedIndex === 0 ? <SkeletonContainer cx={{ height: '100%' }}>{shape}</SkeletonContainer> : shape;
  },
};

export const canDraw = ({ tileType }: Pick<Item, 'tileType'>) => tileType in cells;

export const FeedCell = (props: FeedCellProps) => cells[props.item.tileType]?.(props);
