import { useBusinessPortalNavigation } from '@/domain/selling/useBusinessPortalNavigation';
import { useCurrentUser } from '@/domain/session/useCurrentUser';
import { LDRunner } from '@/state/runner/LDRunner';
import { SHOW_BUSINESS_PORTAL_LANDING_PAGE_RUNNER_KEY } from '@/state/storage/storageKeys';
import { type MyListing, useMyListingsData } from './data/MyListingsDataContext';

const ALL = 'ALL';

/** Whether the seller's business promotes such listings on its portal, and the way there. */
export function useMyListingsBusinessPortalEntryPoints({ listing }: { listing?: MyListing }) {
  const { user } = useCurrentUser();
  const { promotionCategoriesForBusinessAccounts: categories = [] } = useMyListingsData();
  const { navigateToBusinessPortal, navigateToBusinessPortalLandingPage } = useBusinessPortalNavigation();
  const categoryId = listing?.listingCategory?.categoryV2?.l2Id;

  /** The first time somebody comes this way, the app tells what the portal is. */
  async function navigate() {
    const landingPage = LDRunner(SHOW_BUSINESS_PORTAL_LANDING_PAGE_RUNNER_KEY);
    if (await landingPage.hasRanKey()) navigateToBusinessPortal();
    else await landingPage.runOnce(navigateToBusinessPortalLandingPage);
  }

  return {
    showBusinessPortalEntrypoints:
      user?.userCapabilities?.canAccessBusinessPortal === true &&
      categories.some((category) => category === ALL || category === categoryId),
    navigateToBusinessPortal: () => void navigate().catch(() => undefined),
  };
}
