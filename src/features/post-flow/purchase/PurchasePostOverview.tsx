import { useIntl } from 'react-intl';
import { PostFlowElement } from '@/analytics/post-flow/postFlowNames';
import { usePurchasePostAnalytics } from '@/analytics/promotions/usePurchasePostAnalytics';
import { AnalyticsActionType } from '@/analytics/uiEvent';
import { isCarsAndTrucks } from '@/config/categories/categoryRules';
import type { PaywallPlace } from '@/domain/purchase/PaywallLegalCopy';
import { usePaywallUINonSubscriptionLayoutExperiment } from '@/domain/purchase/PaywallProvider';
import { usePurchasePost } from '@/domain/purchase/PurchasePostContext';
import { useListingDraft } from '@/domain/selling/draft/ListingDraftContext';
import { useListingFlowState } from '@/domain/selling/draft/ListingFlowStateContext';
import { Box } from '@/kit/core/Box';
import { Image } from '@/kit/core/Image';
import { Link } from '@/kit/core/Link';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { followLink } from './followLink';
import { PaywallPostConfirmationUpsell } from './PaywallPostConfirmationUpsell';
import { PaywallPurchasePostTag } from './PaywallPurchasePostTag';
import { PurchaseOptionsList } from './PurchaseOptionsList';
import { PurchasePostTag } from './PurchasePostTag';
import { purchaseStepMessages } from './purchase.messages';

interface PurchasePostOverviewProps {
  place: PaywallPlace;
  /** Hides the offer after posting, for cars, which have one of their own beside it. */
  hideUpsellPosted?: boolean;
}

/** Price of posting and the reason for it; once the listing is posted, what comes next. */
export function PurchasePostOverview({ place, hideUpsellPosted = false }: PurchasePostOverviewProps) {
  const styles = useStyles();
  const { categoryId } = useListingDraft().draft;
  const { isPostComplete } = useListingFlowState().flowState;
  const { formatMessage } = useIntl();
  const { purchasePostData, isPostFeePaid } = usePurchasePost();
  const { tag, description, upsell } = purchasePostData?.overview ?? {};
  const isOtherLayout = usePaywallUINonSubscriptionLayoutExperiment();
  const { trackPurchasePostButton } = usePurchasePostAnalytics(place);
  const openUpsell = () => {
    trackPurchasePostButton(AnalyticsActionType.Click, PostFlowElement.CheckOutLindoraMotors);
    followLink(upsell?.link?.href);
  };
  const showUpsell = isPostComplete && upsell;
  if (isPostFeePaid && !isPostComplete) return <Text>{formatMessage(purchaseStepMessages.paid)}</Text>;
  return (
    <Box cx={styles.root}>
      {tag &&
        (isOtherLayout ? (
          <PurchasePostTag tag={tag} description={description} place={place} />
        ) : (
          <PaywallPurchasePostTag title={tag.altText} description={description} />
        ))}
      {showUpsell && isOtherLayout && (
        <PaywallPostConfirmationUpsell
          title={upsell.text}
          description={upsell.description}
          ctaTitle={upsell.link?.text}
          link={upsell.link?.href}
          iconName={upsell.iconName}
          place={place}
        />
      )}
      {showUpsell && !isOtherLayout && !(hideUpsellPosted && isCarsAndTrucks(categoryId)) && (
        <Box cx={styles.upsell}>
          {upsell.iconUrl ? <Image src={upsell.iconUrl} resizeMode="contain" cx={styles.icon} /> : null}
          <Text variant="secondaryBody1">{upsell.text}</Text>
          {upsell.link?.text ? (
            <Link variant="secondaryBody1" onClick={openUpsell}>
              {upsell.link.text}
            </Link>
          ) : null}
        </Box>
      )}
      <PurchaseOptionsList place={place} />
    </Box>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  root: { gap: spacing(2) },
  upsell: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: spacing(1) },
  icon: { width: 24, height: 24 },
}));
