import { type ComponentType, useEffect, useState } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import { Box } from '@/kit/core/Box';
import { Divider } from '@/kit/core/Divider';
import { FastList } from '@/kit/core/list/FastList';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { useItemDetailCommonStyles } from './info/useItemDetailCommonStyles';
import type { ItemDetailSection } from './sections';
import { ItemDetailAd } from './sections/ItemDetailAd';
import { ItemDetailAdLoadTrigger } from './sections/ItemDetailAdLoadTrigger';
import { ItemDetailAutosVerifiedCheckout } from './sections/ItemDetailAutosVerifiedCheckout';
import { ItemDetailBasicInfo } from './sections/ItemDetailBasicInfo';
import { ItemDetailDescription } from './sections/ItemDetailDescription';
import { ItemDetailDetails } from './sections/ItemDetailDetails';
import { ItemDetailGallery } from './sections/ItemDetailGallery';
import { ItemDetailItemActions } from './sections/ItemDetailItemActions';
import { ItemDetailLoading } from './sections/ItemDetailLoading';
import { ItemDetailMap } from './sections/ItemDetailMap';
import { ItemDetailPurchaseProtection } from './sections/ItemDetailPurchaseProtection';
import { ItemDetailSellerProfile } from './sections/ItemDetailSellerProfile';
import { ItemDetailSimilarItemsAlert } from './sections/ItemDetailSimilarItemsAlert';
import { ItemDetailStoreInfo } from './sections/ItemDetailStoreInfo';
import { ItemDetailTypicalFeatures } from './sections/ItemDetailTypicalFeatures';
import { ItemDetailVehicleHistory } from './sections/ItemDetailVehicleHistory';
import { ItemUpsellHeader } from './sections/ItemUpsellHeader';
import { ItemUpsellRow } from './sections/ItemUpsellRow';
import type { SectionProps } from './sections/SectionProps';
import { type ItemDetailEntry, useItemDetailOrderedSections } from './useItemDetailOrderedSections';
import { useUpsellItemsData } from './useUpsellItemsData';

/** Ad sections draw their own frame, if any: whether there is an ad isn't known with the item. */
const frameless = { AdLoadTrigger: ItemDetailAdLoadTrigger, Ad: ItemDetailAd };

const isFrameless = (type: ItemDetailSection): type is keyof typeof frameless => type in frameless;

const framed: Record<Exclude<ItemDetailSection, keyof typeof frameless>, ComponentType<SectionProps>> = {
  Details: ItemDetailDetails,
  SellerProfile: ItemDetailSellerProfile,
  PurchaseProtection: ItemDetailPurchaseProtection,
  StoreInfo: ItemDetailStoreInfo,
  VehicleHistory: ItemDetailVehicleHistory,
  TypicalFeatures: ItemDetailTypicalFeatures,
  Description: ItemDetailDescription,
  AutosVerifiedCheckout: ItemDetailAutosVerifiedCheckout,
  SimilarItemsAlert: ItemDetailSimilarItemsAlert,
  Actions: ItemDetailItemActions,
  Map: ItemDetailMap,
};

/** A list draws what stands above its rows at once, and the rows once it has measured itself. */
const opening = (
  <>
    <ItemDetailGallery />
    <ItemDetailBasicInfo />
  </>
);

interface ItemDetailMainContentProps {
  scrollHandler: (event: NativeSyntheticEvent<NativeScrollEvent>) => void;
}

/** All that there is to see and read of the open item. */
export function ItemDetailMainContent({ scrollHandler }: ItemDetailMainContentProps) {
  const styles = useStyles();
  const { tiles, fetchUpsellItems } = useUpsellItemsData();
  const entries = useItemDetailOrderedSections(tiles);
  // A tap on a tile is answered by what the tile knows; the rows come with the next frame.
  const [isOpen, setOpen] = useState(false);
  useEffect(() => setOpen(true), []);
  return (
    <FastList
      data={isOpen ? entries : NO_ENTRIES}
      keyExtractor={(entry) => ('firstIndex' in entry ? `${entry.type}${entry.firstIndex}` : entry.type)}
      getItemType={({ type }) => type}
      renderItem={({ item }) => <Entry entry={item} />}
      ListHeaderComponent={opening}
      onScroll={scrollHandler}
      scrollEventThrottle={16}
      onEndReached={() => fetchUpsellItems()}
      onEndReachedThreshold={0.8}
      showsVerticalScrollIndicator={false}
      overScrollMode="never"
      contentContainerStyle={styles.content}
    />
  );
}

const NO_ENTRIES: readonly ItemDetailEntry[] = [];

function Entry({ entry }: { entry: ItemDetailEntry }) {
  const common = useItemDetailCommonStyles();
  if ('listing' in entry) {
    if (isFrameless(entry.type)) {
      const Section = frameless[entry.type];
      return <Section listing={entry.listing} />;
    }
    const Section = framed[entry.type];
    return (
      <Box cx={common.container}>
        <Divider cx={common.divider} />
        <Section listing={entry.listing} />
      </Box>
    );
  }
  switch (entry.type) {
    case 'Loading':
      return <ItemDetailLoading />;
    case 'UpSellItemsHeader':
      return <ItemUpsellHeader title={entry.title} />;
    case 'UpSellItemsRow':
      return <ItemUpsellRow tiles={entry.tiles} firstIndex={entry.firstIndex} />;
  }
}

const useStyles = makeStyles(({ spacing }) => ({ content: { paddingBottom: spacing(3) } }));
