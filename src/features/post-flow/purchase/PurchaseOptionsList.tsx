import { PostFlowElement } from '@/analytics/post-flow/postFlowNames';
import { usePurchasePostAnalytics } from '@/analytics/promotions/usePurchasePostAnalytics';
import { AnalyticsActionType } from '@/analytics/uiEvent';
import { isCarsAndTrucks } from '@/config/categories/categoryRules';
import { useExperiment } from '@/config/experiments/useExperiment';
import { PaywallButtonOptions } from '@/domain/purchase/PaywallButtonOptions';
import { PaywallLegalCopy, type PaywallPlace } from '@/domain/purchase/PaywallLegalCopy';
import { PaywallOptionsComponent } from '@/domain/purchase/PaywallOptionsComponent';
import { usePaywallUINonSubscriptionLayoutExperiment } from '@/domain/purchase/PaywallProvider';
import { usePurchasePost } from '@/domain/purchase/PurchasePostContext';
import { isContactSalesSelected, isSubscription } from '@/domain/purchase/purchaseOptions';
import { useListingDraft } from '@/domain/selling/draft/ListingDraftContext';
import { Box } from '@/kit/core/Box';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { LDNavigation } from '@/navigation/LDNavigation';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import { PaywallRoute } from '@/navigation/routes/premium';
import { PaywallSubscribeSaveUpsell } from './PaywallSubscribeSaveUpsell';
import { usePaywallOptions } from './usePaywallOptions';
import { usePurchaseOptionRules } from './usePurchaseOptionRules';

interface PurchaseOptionsListProps {
  place: PaywallPlace;
  /** Shows the plans in place of what the server prefers. */
  displaySubscriptions?: boolean;
  /** Shows the offer for sellers of many things as well. */
  displayAll?: boolean;
  showButtonsRow?: boolean;
}

/** Options to pay for the post. */
export function PurchaseOptionsList({
  place,
  displaySubscriptions = false,
  displayAll = false,
  showButtonsRow = true,
}: PurchaseOptionsListProps) {
  const styles = useStyles();
  const { categoryId } = useListingDraft().draft;
  const { purchasePostData, selectedPurchaseOption, subscriptionOptions } = usePurchasePost();
  const { optionsToRender, ...tiles } = usePaywallOptions({ displaySubscriptions });
  const isLegalCopyOnly = usePaywallUINonSubscriptionLayoutExperiment();
  const showUpgradeSheet = useExperiment('sell_paywall_upsell').get('showBottomSheet');
  const { trackPurchasePostButton } = usePurchasePostAnalytics(place);
  usePurchaseOptionRules(optionsToRender, place);
  if (!optionsToRender?.length) return null;

  const upsell = purchasePostData?.overview?.upsell;
  const legalCopy = (
    <PaywallLegalCopy place={place} subscriptionIsSelected={isSubscription(selectedPurchaseOption)} />
  );
  if (isLegalCopyOnly) return legalCopy;

  const seeMore = () => {
    trackPurchasePostButton(AnalyticsActionType.Click, PostFlowElement.SeeMore);
    LDNavigation.navigateToRoute(LDNavigableRoute.PostFlowPurchasePostModal);
    if (!showUpgradeSheet || !isCarsAndTrucks(categoryId)) return;
    LDNavigation.performWhenAvailable(() =>
      LDNavigation.navigateToRoute(PaywallRoute.UpgradeAccount, { isMotors: true, url: upsell?.link?.href }),
    );
  };
  return (
    <Box cx={styles.root}>
      <PaywallOptionsComponent
        verticalPurchaseTileOptions={tiles.verticalPurchaseTileOptions}
        selectedPurchaseOption={selectedPurchaseOption}
        onSelectOption={tiles.handleSelectOption}
        testId="PaywallOptions"
      />
      {showButtonsRow && subscriptionOptions && <PaywallButtonOptions seeMoreOnClick={seeMore} />}
      {displayAll && upsell?.description ? (
        <PaywallSubscribeSaveUpsell
          title={upsell.text}
          description={upsell.description}
          ctaTitle={upsell.link?.text}
          link={upsell.link?.href}
          place={place}
        />
      ) : null}
      {!isContactSalesSelected(selectedPurchaseOption) && legalCopy}
    </Box>
  );
}

const useStyles = makeStyles(({ spacing }) => ({ root: { gap: spacing(2), paddingVertical: spacing(2) } }));
