import { useAutosVerifiedCheckoutEnabled } from '@/config/experiments/features';
import { sameId } from '@/data/ids';
import { Box } from '@/kit/core/Box';
import { Divider } from '@/kit/core/Divider';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { LDDiscussionVisualTagsRow } from '@/kit/native/chat-tags/LDDiscussionVisualTagsRow';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import { useHasScreen } from '@/navigation/useHasScreen';
import { useDiscussionData } from '../discussion/DiscussionDataContext';
import { AutosVerifiedCheckoutBanner } from '../verified-checkout/AutosVerifiedCheckoutBanner';
import { SellFasterBanner } from './SellFasterBanner';
import { ShippingInfoBanner } from './ShippingInfoBanner';

const TEST_ID = 'DiscussionHeaderBanner';

/** Stands between the other person and the messages: what to know of them, or what to do about the item. */
export function DiscussionHeaderBanner() {
  const styles = useStyles();
  const { discussion, listing, seller, userId, isAllowedInteraction, autosVerifiedCheckoutTransaction } =
    useDiscussionData();
  const { autosVerifiedCheckoutEnabled } = useAutosVerifiedCheckoutEnabled({
    isAutosPost: listing?.isAutosPost ?? false,
    isSellerAutosDealer: seller?.isAutosDealer ?? false,
    zipcode: listing?.locationDetails?.zipcode,
  });
  const canPromote = useHasScreen(LDNavigableRoute.SellFasterStack);
  if (!discussion) return <Divider />;

  const isSeller = sameId(userId, seller?.id);
  const shipping = discussion.shippingSummary?.shippingContext;
  const isBuyerServed = isAllowedInteraction && !isSeller && shipping?.canShipToBuyer === true;
  const isSellerAwaited = isSeller && Boolean(shipping?.shippingDeadline);
  const isGone = !isAllowedInteraction || Boolean(listing?.isSold);
  // Checkouts that have begun can be finished; for a car that is gone none begins.
  const hasCheckout = autosVerifiedCheckoutEnabled && (Boolean(autosVerifiedCheckoutTransaction) || !isGone);
  const hasTags = !hasCheckout && Boolean(discussion.visualTags?.length);
  const isShipped = !hasTags && Boolean(shipping && listing?.fulfillmentDetails?.shippingEnabled);
  const isPromotable =
    canPromote && isSeller && discussion.hasAvailablePromos && !discussion.isPromoted && !listing?.isSold;

  return (
    <>
      {!isBuyerServed && !isSellerAwaited && !hasCheckout && <Divider />}
      {hasTags && (
        <Box cx={styles.tags} testId={`${TEST_ID}.VisualTagsBanner`}>
          <LDDiscussionVisualTagsRow tags={discussion.visualTags} />
        </Box>
      )}
      {isShipped && shipping && listing && (
        <ShippingInfoBanner
          shippingContext={shipping}
          showBuyerBanner={isBuyerServed}
          showSellerBanner={isSellerAwaited}
          listing={listing}
          seller={seller}
          testId={`${TEST_ID}.ShippingInfoBanner`}
        />
      )}
      {!hasTags && !isShipped && !hasCheckout && isPromotable && listing && (
        <SellFasterBanner
          listing={listing}
          sellerId={seller?.id ?? null}
          itemActions={discussion.itemActions}
          testId={`${TEST_ID}.SellFasterBanner`}
        />
      )}
      {hasCheckout && <AutosVerifiedCheckoutBanner testId={`${TEST_ID}.AutosVerifiedCheckoutBanner`} />}
    </>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  tags: { paddingHorizontal: spacing(2), paddingVertical: spacing(1) },
}));
