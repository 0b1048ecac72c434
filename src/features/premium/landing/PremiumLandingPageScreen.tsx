import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { useIntl } from 'react-intl';
import { PromotedProductsScreenNames } from '@/analytics/promotions/promotedProductsNames';
import { usePromotedAnalytics } from '@/analytics/promotions/usePromotedAnalytics';
import { PlansErrorState } from '@/domain/promotions/PlansErrorState';
import { TestIds } from '@/domain/promotions/testIds';
import { getPaymentsByOS } from '@/domain/purchase/getPaymentsByOS';
import { useRestorePurchases } from '@/domain/purchase/useRestorePurchases';
import { useStorePurchase } from '@/domain/purchase/useStorePurchase';
import { useAuthUserContext } from '@/domain/session/AuthUserProvider';
import { type PremiumSubscriptionQuery, usePremiumSubscriptionQuery } from '@/graphql/generated/premium';
import { SPINNER_SIZE_LARGE, Spinner } from '@/kit/core/Spinner';
import { useProvideToast } from '@/kit/core/toast/ToastProvider';
import { LDNavigation } from '@/navigation/LDNavigation';
import { AccountRefreshSource } from '@/navigation/routes/AccountRefreshSource';
import { PremiumRoute } from '@/navigation/routes/premium';
import { useCloseWhen } from '@/navigation/useCloseWhen';
import { useRouteParams } from '@/navigation/useRouteParams';
import { PremiumOfferScreenContent } from '../offer/PremiumOfferScreenContent';
import { PremiumScreenWrapper } from '../PremiumScreenWrapper';
import { premiumMessages as messages } from '../premium.messages';
import { useShowPremiumPurchaseConfirmationModal } from '../purchased/useShowPremiumPurchaseConfirmationModal';
import { PremiumLandingPageContent } from './PremiumLandingPageContent';
import { useLegalLinks } from './useLegalLinks';

const NAME = PromotedProductsScreenNames.PremiumLandingPage;
const TEST_ID = TestIds.PREMIUM_SUBSCRIPTION_SCREEN;
const CONFIRMATION_TIME = 5000;

type Offer = NonNullable<PremiumSubscriptionQuery['premiumSubscription']>;

export type PremiumWish = 'subscribe' | 'restore';

interface PremiumLandingPageScreenProps {
  /** What somebody has pressed before they signed in. */
  wish?: PremiumWish;
  onWishTaken: () => void;
}

/** Offers the membership to a signed-in person, on their own terms. */
export function PremiumLandingPageScreen(props: PremiumLandingPageScreenProps) {
  const { formatMessage } = useIntl();
  const { showToast } = useProvideToast();
  const { source } = useRouteParams<{ source: string }>();
  const { data, error, refetch } = usePremiumSubscriptionQuery({
    variables: { input: { source } },
    fetchPolicy: 'network-only',
  });
  const offer = data?.premiumSubscription;
  const isForSale = Boolean(offer?.enabled && !offer.alreadyPurchased && offer.subscription);
  useCloseWhen(Boolean(data) && !error && !isForSale, {}, () => {
    // Members who follow a link to the offer come to what they have.
    if (offer?.alreadyPurchased) {
      LDNavigation.performWhenAvailable(() => LDNavigation.navigateToRoute(PremiumRoute.ManagePremium));
    } else {
      showToast({ title: formatMessage(messages.notOffered) });
    }
  });

  if (offer && isForSale) return <Membership {...props} offer={offer} />;
  return (
    <PremiumScreenWrapper>
      {error ? (
        <PlansErrorState error={error} refetch={refetch} testId={TEST_ID} />
      ) : (
        <Spinner
          size={SPINNER_SIZE_LARGE}
          cx={{ flex: 1 }}
          testId={TestIds.PREMIUM_SUBSCRIPTION_SCREEN_LOADING}
        />
      )}
    </PremiumScreenWrapper>
  );
}

function Membership({ offer, wish, onWishTaken }: PremiumLandingPageScreenProps & { offer: Offer }) {
  const { formatMessage } = useIntl();
  const { pageTitle } = useRouteParams<{ pageTitle: string }>();
  const isFocused = useIsFocused();
  const { user, refetch: refetchUser } = useAuthUserContext();
  const { buy } = useStorePurchase();
  const onRestorePressed = useRestorePurchases();
  const { trackPremiumPurchaseClick, trackPremiumPurchased } = usePromotedAnalytics();
  const { presentConfirmationModal } = useShowPremiumPurchaseConfirmationModal();
  const links = useLegalLinks(NAME);
  const { subscription, freeTrialAvailable } = offer;
  const payment = getPaymentsByOS(subscription);
  const isFreeTrial = freeTrialAvailable === true;
  const isOffer = Boolean(payment?.promotionalOffer);

  async function handlePurchasePressed() {
    trackPremiumPurchaseClick(NAME);
    if (!payment) return;
    const what = { promoType: 'premium', subscriptionTerm: subscription?.subscriptionTerm };
    if (!(await buy(what, formatMessage(messages.processing)))) return;
    refetchUser(AccountRefreshSource.PREMIUM_LANDING_ALT);
    trackPremiumPurchased({ screenName: NAME, price: payment.priceToDisplay, isFreeTrial, isOffer });
    presentConfirmationModal(subscription?.subscriptionDescription ?? null, CONFIRMATION_TIME);
  }

  // Payments that are approved later make members of people who are still here: nobody may go on selling to them.
  // Who signs in here may have been a member for long.
  const isMember = user?.account?.isPremium === true;
  const [beganWithout] = useState(user !== undefined && !isMember);
  const welcome = useEffectEvent(() =>
    presentConfirmationModal(subscription?.subscriptionDescription ?? null, CONFIRMATION_TIME),
  );
  useEffect(() => {
    if (isMember && beganWithout && isFocused) welcome();
  }, [isMember, beganWithout, isFocused]);

  const awaited = isFocused ? wish : undefined;
  const goOnAfterSignIn = useEffectEvent((pressed: PremiumWish) => {
    onWishTaken();
    if (pressed === 'subscribe') handlePurchasePressed();
    else onRestorePressed();
  });
  useEffect(() => {
    if (awaited) goOnAfterSignIn(awaited);
  }, [awaited]);

  if (!subscription) return null;
  if (isOffer) {
    return (
      <PremiumOfferScreenContent
        {...links}
        subscription={subscription}
        handlePurchasePressed={handlePurchasePressed}
        onRestorePressed={onRestorePressed}
        testId={TestIds.PREMIUM_SUBSCRIPTION_OFFER_SCREEN}
      />
    );
  }
  return (
    <PremiumScreenWrapper>
      <PremiumLandingPageContent
        {...links}
        subscription={subscription}
        showFreeTrial={isFreeTrial}
        landingPageTitle={pageTitle}
        handlePurchasePressed={handlePurchasePressed}
        onRestorePressed={onRestorePressed}
      />
    </PremiumScreenWrapper>
  );
}
