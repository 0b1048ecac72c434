import { useCanAskCommunityAboutItems } from '@/config/experiments/features';
import { useExperiment } from '@/config/experiments/useExperiment';
import { Box } from '@/kit/core/Box';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { MonthlyEstimateButton } from '../estimate/MonthlyEstimateButton';
import { useItemDetailData } from '../ItemDetailDataContext';
import { ItemInfo } from '../info/ItemInfo';
import { ItemInfoVehicleDetails } from '../info/ItemInfoVehicleDetails';
import { useItemDetailCommonStyles } from '../info/useItemDetailCommonStyles';
import { getItemFacts, getVehicleDetails } from '../itemFacts';
import { useItemDetailAnalytics } from '../useItemDetailAnalytics';
import { ListingDetailPromotedCta } from './ListingDetailPromotedCta';

/** Title and price first, then the facts. The tapped tile knows the first two. */
export function ItemDetailBasicInfo() {
  const styles = useStyles();
  const common = useItemDetailCommonStyles();
  const { listing, screenParams } = useItemDetailData();
  const { logGoodDealBadgeClick } = useItemDetailAnalytics();
  const daysLimit = useExperiment('disc_promoted_item_posting_date').get('daysLimit');
  const facts = getItemFacts(listing, { isPromoted: screenParams.isPromoted ?? false, daysLimit });
  const canAskCommunity = useCanAskCommunityAboutItems();
  const { isAutosPost, vehicleAttributes } = listing;
  const isPromoted = screenParams.isPromoted && !listing.isSold && !listing.isUnlisted && !listing.isRemoved;
  if (!facts) return null;
  return (
    <Box cx={[common.container, styles.root]}>
      <ItemInfo
        headingComponent="h1"
        promotedCTA={canAskCommunity && isPromoted && <ListingDetailPromotedCta isInline />}
        item={{ ...facts, onGoodDealBadgePress: logGoodDealBadgeClick }}
        details={
          isAutosPost &&
          vehicleAttributes && <ItemInfoVehicleDetails {...getVehicleDetails(vehicleAttributes)} />
        }
      />
      {isAutosPost && listing.listingId && Number(listing.price) > 0 && !facts.callForPrice && (
        <MonthlyEstimateButton listingId={listing.listingId} formattedPrice={facts.price ?? ''} />
      )}
    </Box>
  );
}

const useStyles = makeStyles(({ spacing }) => ({ root: { marginTop: spacing(2) } }));
