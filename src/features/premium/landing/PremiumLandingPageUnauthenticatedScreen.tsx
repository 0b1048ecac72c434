import { useIntl } from 'react-intl';
import { PromotedProductsScreenNames } from '@/analytics/promotions/promotedProductsNames';
import { usePromotedAnalytics } from '@/analytics/promotions/usePromotedAnalytics';
import { useAuthNavigation } from '@/navigation/useAuthNavigation';
import { useRouteParams } from '@/navigation/useRouteParams';
import { PremiumScreenWrapper } from '../PremiumScreenWrapper';
import { benefitMessages as messages } from './benefits.messages';
import { PremiumLandingPageContent } from './PremiumLandingPageContent';
import type { PremiumWish } from './PremiumLandingPageScreen';
import { useLegalLinks } from './useLegalLinks';

const NAME = PromotedProductsScreenNames.PremiumLandingPageUnauthenticated;

const benefits = [
  { iconVariant: 'early_access_purple', title: messages.earlyAccess, subtitle: messages.earlyAccessText },
  { iconVariant: 'priority_inbox_purple', title: messages.inbox, subtitle: messages.inboxText },
  { iconVariant: 'premium_badge_purple', title: messages.badge, subtitle: messages.badgeText },
  { iconVariant: 'no_ads_sparkle_purple', title: messages.noAds, subtitle: messages.noAdsText },
];

/** The membership as everybody can have it: the server makes offers only to people it knows. */
function useUnauthenticatedPremiumSubscriptionData() {
  const { formatMessage } = useIntl();
  const details = benefits.map(({ iconVariant, title, subtitle }) => ({
    iconVariant,
    title: formatMessage(title),
    subtitle: formatMessage(subtitle),
  }));
  return { subscription: { subscriptionDescription: { details, price: '7.99', interval: 'month' } } };
}

/** Premium offer for people who are signed out: they sign in before they subscribe or get back what they have. */
export function PremiumLandingPageUnauthenticatedScreen({ onWish }: { onWish: (wish: PremiumWish) => void }) {
  const { pageTitle } = useRouteParams<{ pageTitle: string }>();
  const { navigateToAuth } = useAuthNavigation();
  const { trackPremiumPurchaseClick } = usePromotedAnalytics();
  const links = useLegalLinks(NAME);
  const handlePurchasePressed = () => {
    trackPremiumPurchaseClick(NAME);
    onWish('subscribe');
    navigateToAuth();
  };
  const onRestorePressed = () => {
    onWish('restore');
    navigateToAuth();
  };
  return (
    <PremiumScreenWrapper>
      <PremiumLandingPageContent
        {...links}
        {...useUnauthenticatedPremiumSubscriptionData()}
        showFreeTrial={false}
        landingPageTitle={pageTitle}
        handlePurchasePressed={handlePurchasePressed}
        onRestorePressed={onRestorePressed}
      />
    </PremiumScreenWrapper>
  );
}
