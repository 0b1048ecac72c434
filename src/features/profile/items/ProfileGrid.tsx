import type { ReactElement } from 'react';
import { isLowEndDeviceCached } from '@/config/isLowEndDeviceCached';
import { LDFeedItem } from '@/domain/feed/LDFeedItem';
import type { FeedTile } from '@/domain/feed/tiles';
import { ModularFeedTileType } from '@/graphql/generated/schema';
import { Box } from '@/kit/core/Box';
import type { GridEntry } from '@/kit/native/grid/packGrid';
import { GRID_GUTTER, LDGrid } from '@/kit/native/LDGrid';
import { useScreen } from '@/kit/native/LDScreenProvider';
import { transformListingIntoModularFeedListing } from './transformListingIntoModularFeedListing';
import { useHandleClickFeedItem } from './useHandleClickFeedItem';

const COLUMNS = 3;

type SellerItem = Parameters<typeof transformListingIntoModularFeedListing>[0];

/** A row as wide as the screen, or a tile. */
type Entry = GridEntry & { id: string } & ({ row: ReactElement } | { tile: FeedTile });

interface ProfileGridProps {
  /** Content above the items; the footer stands below them. */
  header: ReactElement;
  footer?: ReactElement;
  items?: readonly SellerItem[] | null;
  hasMoreItems?: boolean;
  loadMore?: () => Promise<void>;
}

/** A profile: who it is about, and in the same scroll what they sell. */
export function ProfileGrid({ header, footer, items, hasMoreItems, loadMore }: ProfileGridProps) {
  const { screenName } = useScreen();
  const openItem = useHandleClickFeedItem(screenName);
  const entries: Entry[] = [
    { ...wholeRow, id: 'header', row: header },
    ...(items ?? []).map(toTileEntry),
    ...(footer ? [{ ...wholeRow, id: 'footer', row: footer }] : []),
  ];
  return (
    <LDGrid
      data={entries}
      keyExtractor={({ id }) => id}
      columns={COLUMNS}
      marginLeft={GRID_GUTTER}
      marginRight={GRID_GUTTER}
      gutter={GRID_GUTTER}
      onEndReached={loadMore}
      hasMoreItems={hasMoreItems}
      useLowPerformanceSettings={isLowEndDeviceCached}
      renderItem={(entry, index, { col, colSpan, columns }) =>
        'row' in entry ? (
          <Box cx={{ marginHorizontal: -GRID_GUTTER }}>{entry.row}</Box>
        ) : (
          <LDFeedItem
            tile={entry.tile}
            feedIndex={index}
            onClick={openItem}
            hideRightBorder={col + colSpan === columns}
            baseTestID={`public-profile.items.${index}`}
          />
        )
      }
    />
  );
}

const wholeRow = { colSpan: COLUMNS, rowSpan: 1, noBackfill: true, fullRowHeight: 0 };

const entryOf = new WeakMap<SellerItem, Entry>();

/** Entries are the same for the same item: a further page draws only its own rows. */
function toTileEntry(item: SellerItem): Entry {
  const known = entryOf.get(item);
  if (known) return known;
  const tile: FeedTile = {
    __typename: 'ModularFeedTileListing',
    tileId: '',
    tileType: ModularFeedTileType.Listing,
    listing: transformListingIntoModularFeedListing(item),
  };
  const entry = { id: `item-${item.listingId ?? item.id}`, tile };
  entryOf.set(item, entry);
  return entry;
}
