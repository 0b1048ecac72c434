import type { ComponentType } from 'react';
import { ScrollView, useWindowDimensions } from 'react-native';
import type { FeedTile } from '@/domain/feed/tiles';
import { useAnimatedItemDetailHeader } from '@/domain/listing/useAnimatedItemDetailHeader';
import type { ItemDetailAnalytics } from '@/domain/listing/useItemDetailAnalytics';
import { useItemDetailCommonStyles } from '@/domain/listing/useItemDetailCommonStyles';
import type { ListingDetailFragment } from '@/graphql/generated/listing-detail';
import type { Listing } from '@/graphql/generated/schema';
import { Box } from '@/kit/core/Box';
import { Divider } from '@/kit/core/Divider';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { ItemDetailBottomBar } from './ItemDetailBottomBar';
import { ItemDetailScreenHeader } from './ItemDetailScreenHeader';
import type { NextStep } from './nextStep';
import { getItemDetailSections, type ItemDetailSection } from './sections';
import { ItemDetailBasicInfo } from './sections/ItemDetailBasicInfo';
import { ItemDetailDescription } from './sections/ItemDetailDescription';
import { ItemDetailDetails } from './sections/ItemDetailDetails';
import { ItemDetailGallery } from './sections/ItemDetailGallery';
import { ItemDetailLoading } from './sections/ItemDetailLoading';
import { ItemDetailMap } from './sections/ItemDetailMap';
import { ItemDetailPurchaseProtection } from './sections/ItemDetailPurchaseProtection';
import { ItemDetailSellerProfile } from './sections/ItemDetailSellerProfile';
import { ItemDetailStoreInfo } from './sections/ItemDetailStoreInfo';
import { ItemDetailTypicalFeatures } from './sections/ItemDetailTypicalFeatures';
import { ItemDetailVehicleHistory } from './sections/ItemDetailVehicleHistory';
import { ItemUpsellItems } from './sections/ItemUpsellItems';
import type { SectionProps } from './sections/SectionProps';

const components: Record<ItemDetailSection, ComponentType<SectionProps>> = {
  Details: ItemDetailDetails,
  SellerProfile: ItemDetailSellerProfile,
  PurchaseProtection: ItemDetailPurchaseProtection,
  StoreInfo: ItemDetailStoreInfo,
  VehicleHistory: ItemDetailVehicleHistory,
  TypicalFeatures: ItemDetailTypicalFeatures,
  Description: ItemDetailDescription,
  Map: ItemDetailMap,
};

export interface ItemDetailViewProps {
  /** The whole item, once it is here. */
  listing?: ListingDetailFragment;
  /** What is known of it until then. */
  prefill?: Partial<Listing>;
  isPromoted?: boolean;
  isPremium: boolean;
  nextStep?: NextStep;
  onAsk: () => void;
  onCall: () => void;
  isCalling: boolean;
  onBackPress: () => void;
  onSharePress: () => void;
  analytics: ItemDetailAnalytics;
  /** What else the seller has, and how to get more of it. */
  moreItems: { title?: string | null; tiles: readonly FeedTile[] };
  onEndReached?: () => void;
  onMoreItemPress: (tile: FeedTile, index: number) => void;
}

/** How many windows before the end its follow-up is asked for. */
const END_THRESHOLD = 0.8;

/** The page of an item: its photos and facts under a floating header, and the next step at the lower edge. */
export function ItemDetailView({
  listing,
  prefill,
  isPromoted,
  isPremium,
  nextStep,
  onAsk,
  onCall,
  isCalling,
  onBackPress,
  onSharePress,
  analytics,
  moreItems,
  onEndReached,
  onMoreItemPress,
}: ItemDetailViewProps) {
  const styles = useStyles();
  const common = useItemDetailCommonStyles();
  const { scrollHandler, ...scroll } = useAnimatedItemDetailHeader();
  const { height } = useWindowDimensions();
  const lookForEnd = (restHeight: number) => {
    if (restHeight < (1 + END_THRESHOLD) * height) onEndReached?.();
  };
  const known = listing ?? prefill ?? {};
  const canShare = known.listingId && known.title && !known.isRemoved;
  const [cover] = (!known.isRemoved && known.photos) || [];

  return (
    <Box cx={styles.root}>
      <ItemDetailScreenHeader
        {...scroll}
        title={known.title}
        thumbnailSrc={cover?.detailSquare?.url ?? cover?.detailFull?.url}
        onBackPress={onBackPress}
        onSharePress={canShare ? onSharePress : undefined}
      />
      <ScrollView
        onScroll={(event) => {
          scrollHandler(event);
          const { contentOffset, contentSize } = event.nativeEvent;
          lookForEnd(contentSize.height - contentOffset.y);
        }}
        onContentSizeChange={(_, contentHeight) => lookForEnd(contentHeight)}
        scrollEventThrottle={16}
        showsVerticalScrollIndicator={false}
        overScrollMode="never"
        contentContainerStyle={styles.content}
      >
        <ItemDetailGallery
          listing={known}
          previewSrc={prefill?.photos?.[0]?.detailSquare?.url ?? undefined}
          onPhotoSwipe={analytics.logPhotoSwipe}
        />
        <Box cx={[common.container, styles.basicInfo]}>
          <ItemDetailBasicInfo
            listing={known}
            isPromoted={isPromoted}
            onGoodDealBadgePress={analytics.logGoodDealBadgeClick}
          />
          {!listing && <ItemDetailLoading />}
        </Box>
        {listing &&
          getItemDetailSections(listing).map((section) => {
            const Section = components[section];
            return (
              <Box key={section} cx={common.container}>
                <Divider cx={common.divider} />
                <Section listing={listing} analytics={analytics} />
              </Box>
            );
          })}
        {moreItems.tiles.length > 0 && (
          <Box cx={common.container}>
            <Divider cx={common.divider} />
            <ItemUpsellItems {...moreItems} analytics={analytics} onPress={onMoreItemPress} />
          </Box>
        )}
      </ScrollView>
      <ItemDetailBottomBar
        nextStep={nextStep}
        isPremium={isPremium}
        onAsk={onAsk}
        onCall={onCall}
        isCalling={isCalling}
      />
    </Box>
  );
}

const useStyles = makeStyles(({ palette, spacing }) => ({
  root: { flex: 1, backgroundColor: palette.background.default },
  content: { paddingBottom: spacing(3) },
  basicInfo: { marginTop: spacing(2), gap: spacing(0.5) },
}));
