import type { ReactElement } from 'react';
import type { GridEntry } from '@/kit/native/grid/packGrid';
import { LDCommonErrorState } from '@/kit/native/LDCommonErrorState';
import { GRID_GUTTER, LDGrid } from '@/kit/native/LDGrid';
import { LDRemoteImage } from '@/kit/native/LDRemoteImage';
import { LDStack } from '@/kit/native/LDStack';
import { LDText } from '@/kit/native/LDText';
import { LDTouchable } from '@/kit/native/LDTouchable';
import type { useItemPages } from './useItemPages';

interface ListedItem extends GridEntry {
  id: string | null;
  title: string | null;
  price?: string | null;
  locationDetails?: { locationName: string | null } | null;
  photos: { list: { url: string | null } | null }[] | null;
}

interface ItemGridProps<Item extends { id: string | null }> {
  pages: ReturnType<typeof useItemPages<Item>>;
  onClickItem?: (item: Item) => void;
  /** Details under the photo: title, price and place. */
  withDetails?: boolean;
  /** "More" button: leads on to the next page, which then doesn't come by itself. */
  moreButton?: ReactElement | false;
}

/** Height of the details: three lines, the gaps between them and one below. */
const DETAILS_HEIGHT = 88;
const END = 300;

/** The items of a seller as tiles. */
export function ItemGrid<Item extends ListedItem>({
  pages: { items, error, loading, loadMore },
  onClickItem,
  withDetails = false,
  moreButton,
}: ItemGridProps<Item>) {
  if (error !== undefined && items.length === 0) {
    return <LDCommonErrorState error={error} buttonHandler={loadMore} buttonLoading={loading} />;
  }
  return (
    <LDGrid
      data={items}
      keyExtractor={({ id }, index) => id ?? String(index)}
      rowHeightModifier={withDetails ? DETAILS_HEIGHT : 0}
      gutter={GRID_GUTTER}
      onEndReached={moreButton ? undefined : loadMore}
      onEndReachedThreshold={END}
      loadingMore={loading}
      withLoadingMoreIndicator
      ListFooterComponent={moreButton || undefined}
      renderItem={(item) => (
        <LDTouchable
          accessibilityLabel={withDetails ? undefined : (item.title ?? undefined)}
          onPress={() => onClickItem?.(item)}
        >
          <LDStack direction="column" childSeparationStep={1}>
            <LDRemoteImage
              source={{ uri: item.photos?.[0]?.list?.url }}
              width="100%"
              aspectRatio={1}
              resizeMode="cover"
            />
            {withDetails && <Details {...item} />}
          </LDStack>
        </LDTouchable>
      )}
    />
  );
}

const Details = ({ title, price, locationDetails }: ListedItem) => (
  <>
    <LDText textType="primaryBody1" numberOfLines={1}>
      {title}
    </LDText>
    <LDText textType="primaryBody2" numberOfLines={1}>
      {price && `$${price}`}
    </LDText>
    <LDText textType="secondaryBody2" numberOfLines={1}>
      {locationDetails?.locationName}
    </LDText>
  </>
);
