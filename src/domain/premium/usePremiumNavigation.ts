import { LDNavigation } from '@/navigation/LDNavigation';
import { PremiumRoute } from '@/navigation/routes/premium';

interface PremiumPage {
  pageTitle?: string | null;
  /** Sort key of the label that led there: the server chooses its offer by it. */
  sortKey?: string | null;
}

/** The way to the page of the membership. */
export const usePremiumNavigation = () => ({
  navigateToPremium: ({ pageTitle, sortKey }: PremiumPage) =>
    LDNavigation.navigateToRoute(PremiumRoute.PremiumSubscriptionLandingPage, {
      source: sortKey ?? undefined,
      pageTitle: pageTitle ?? undefined,
    }),
});
