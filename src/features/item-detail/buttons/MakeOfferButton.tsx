import { useIntl } from 'react-intl';
import { transformListingDetail } from '@/data/transforms/transformListingDetail';
import { usePendingOffer } from '@/domain/shipping/usePendingOffer';
import { Button } from '@/kit/core/Button';
import type { Cx } from '@/kit/core/theme/cx';
import { useItemDetailData } from '../ItemDetailDataContext';
import { itemDetailMessages as messages } from '../itemDetail.messages';
import { useItemDetailActions } from '../useItemDetailActions';
import { useItemDetailAnalytics } from '../useItemDetailAnalytics';
import { useButtonVariants } from './useButtonVariants';

/** Leads to the offer. While the seller hasn't answered one, it says that there is one to change. */
export function MakeOfferButton({ cx }: { cx?: Cx }) {
  const { formatMessage } = useIntl();
  const { loadedListing } = useItemDetailData();
  const listing = transformListingDetail(loadedListing);
  const canBeShipped = Boolean(listing?.canShipToBuyer && !listing.isMerchantListing);
  const hasOffered = usePendingOffer(listing?.listingId, canBeShipped) !== undefined;
  const variants = useButtonVariants();
  const { handleMakeOffer } = useItemDetailActions();
  const { logMakeOfferClick } = useItemDetailAnalytics();

  const makeOffer = () => {
    logMakeOfferClick();
    handleMakeOffer();
  };
  return (
    <Button size="large" variant={variants.primary} onClick={makeOffer} cx={cx}>
      {formatMessage(hasOffered ? messages.changeOffer : messages.makeOffer)}
    </Button>
  );
}
