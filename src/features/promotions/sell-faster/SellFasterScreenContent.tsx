import { useIntl } from 'react-intl';
import { LDAnalyticsPromotions } from '@/analytics/promotions/LDAnalyticsPromotions';
import { PromotionScreenElement, PromotionScreenName } from '@/analytics/promotions/promotionNames';
import { AnalyticsActionType } from '@/analytics/uiEvent';
import { useLogOnce } from '@/analytics/useLogOnce';
import { formatMoney } from '@/config/format/money';
import { HelpArticleId } from '@/config/HelpArticleId';
import { sameId } from '@/data/ids';
import { screenNames } from '@/domain/promotions/promotions.messages';
import { getPaymentsByOS } from '@/domain/purchase/getPaymentsByOS';
import type { SellingListingFragment } from '@/graphql/generated/listing-dashboard';
import { useFetchPromotionUserContextQuery } from '@/graphql/generated/promotions';
import { Box } from '@/kit/core/Box';
import { Button } from '@/kit/core/Button';
import { ScreenContent } from '@/kit/core/screen/ScreenContent';
import { ScreenFooter } from '@/kit/core/screen/ScreenFooter';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { useSelectable } from '@/kit/native/row/LDSelectableContextProvider';
import { useHelpCenterNavigation } from '@/navigation/help/useHelpCenterNavigation';
import { CardSelectorOption } from '../plans/CardSelectorOption';
import { getMonthlyAndYearlyProducts } from '../plans/getMonthlyAndYearlyProducts';
import { isTrialOffered } from '../plans/isTrialOffered';
import { SubscriptionFeatureList } from '../plans/SubscriptionFeatureList';
import { SellFasterHeader } from '../SellFasterHeader';
import { PurchasedSubscriptionDescription } from './PurchasedSubscriptionDescription';
import { SellFasterFeatureList } from './SellFasterFeatureList';
import { sellFasterMessages as messages } from './sellFaster.messages';
import { VantaroSubscribeCTA } from './VantaroSubscribeCTA';

export type ListingPromo = NonNullable<NonNullable<SellingListingFragment['itemActions']>['promos']>[number];

interface SellFasterScreenContentProps {
  listing: SellingListingFragment;
  originScreen: string;
  inventoryPromoHandler: () => void;
  purchasePromo: (promotion: ListingPromo) => void;
  purchaseSubscription: () => void;
}

/** The choice of the subscription among the promotions for a few days. */
export const SUBSCRIPTION = 'subs';

const { Click, Show } = AnalyticsActionType;
const { LearnMore, Promote1Day, Promote3Day, UseVantaro, Vantaro } = PromotionScreenElement;

/** All ways to promote a listing. */
export function SellFasterScreenContent({
  listing,
  originScreen,
  inventoryPromoHandler,
  purchasePromo,
  purchaseSubscription,
}: SellFasterScreenContentProps) {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const { selected, select } = useSelectable();
  const { navigateToHelpArticle } = useHelpCenterNavigation();
  const { data } = useFetchPromotionUserContextQuery();
  const { monthly } = getMonthlyAndYearlyProducts(
    data?.fetchMyOfferSellingData?.userContext?.subscriptionsToAcquire,
  );
  const promos = listing.itemActions?.promos ?? [];
  const places = listing.itemActions?.inventoryPromos ?? [];
  const isSubscriber = places.length > 0;
  // Listings with a place need no other one, and the only place can't be swapped for itself.
  const hasPlace = places.some(({ currentItemId }) => sameId(currentItemId, listing.id));
  const promo = promos.find(({ promoType }) => promoType === selected[0]);
  const isFreeTrialAvailable = isTrialOffered(listing);

  const log = (actionType: AnalyticsActionType, elementName: PromotionScreenElement) =>
    LDAnalyticsPromotions.logPromoteButtonEvent(
      actionType,
      elementName,
      isSubscriber ? PromotionScreenName.SellFasterSubscribed : PromotionScreenName.SellFaster,
      originScreen,
    );
  useLogOnce(() => {
    const shown = [isSubscriber ? UseVantaro : Vantaro, Promote1Day, Promote3Day, LearnMore];
    for (const element of shown) log(Show, element);
  });

  const buy = () => {
    if (!promo) return purchaseSubscription();
    log(Click, promo.promoType === 'seller_ad_1d' ? Promote1Day : Promote3Day);
    purchasePromo(promo);
  };
  const promoteWithSubscription = () => {
    log(Click, UseVantaro);
    inventoryPromoHandler();
  };
  const learnMore = () => {
    log(Click, LearnMore);
    navigateToHelpArticle(HelpArticleId.SellingFaster);
  };

  return (
    <>
      <ScreenContent gutter scrollable>
        <SellFasterHeader listing={listing} testId="SellFasterScreen.itemImage" />
        <Text component="h2" variant="h4" align="center" numberOfLines={2}>
          {listing.title}
        </Text>
        {isSubscriber && <PurchasedSubscriptionDescription placeCount={places.length} />}
        <Box role="radiogroup" aria-label={formatMessage(screenNames.promote)} cx={styles.cards}>
          {!isSubscriber && (
            <CardSelectorOption
              title={formatMessage(screenNames.vantaro)}
              value={SUBSCRIPTION}
              selected={!promo}
              onClick={select}
              monthlyPrice={formatMoney(getPaymentsByOS(monthly)?.priceToDisplay)}
              isFreeTrialAvailable={isFreeTrialAvailable}
            />
          )}
          {promos.map(({ promoType, title, subtitleToDisplay, decoratorToDisplay }) => (
            <CardSelectorOption
              key={promoType}
              title={title ?? ''}
              value={promoType ?? ''}
              selected={promoType === promo?.promoType}
              onClick={select}
              plainPrice={formatMoney(subtitleToDisplay)}
              adornment={decoratorToDisplay ?? undefined}
              fullWidth
            />
          ))}
        </Box>
        {promo ? (
          <SellFasterFeatureList featureList={promo.featureList} />
        ) : (
          !isSubscriber && (
            <SubscriptionFeatureList isFreeTrialAvailable={isFreeTrialAvailable} activeLen={5} />
          )
        )}
        <Button variant="flat" onClick={learnMore} testId="SellFasterScreen.learnMore">
          {formatMessage(messages.learnMore)}
        </Button>
      </ScreenContent>
      <ScreenFooter gutter cx={styles.footer}>
        {isSubscriber && (
          <Button
            variant={promo ? 'secondary' : 'primary'}
            disabled={hasPlace}
            onClick={promoteWithSubscription}
          >
            {formatMessage(messages.useVantaro)}
          </Button>
        )}
        {(promo || !isSubscriber) && (
          <VantaroSubscribeCTA
            isFreeTrialAvailable={isFreeTrialAvailable}
            isSubscriptionSelected={!promo}
            onNextTapped={buy}
            testId="SellFasterScreen.purchase"
          />
        )}
      </ScreenFooter>
    </>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  cards: { flexDirection: 'row', flexWrap: 'wrap' },
  footer: { gap: spacing(1) },
}));
