import { usePromotedAnalytics } from '@/analytics/promotions/usePromotedAnalytics';
import { useLegalPages } from '@/domain/purchase/useLegalPages';

/** The two links of the premium pages, each logged under its page. */
export function useLegalLinks(screenName: string) {
  const { openTerms, openPrivacy } = useLegalPages();
  const { trackPremiumTermsClick, trackPremiumPrivacyClick } = usePromotedAnalytics();
  return {
    onTermsPressed: () => {
      openTerms();
      trackPremiumTermsClick(screenName);
    },
    onPrivacyPolicyPressed: () => {
      openPrivacy();
      trackPremiumPrivacyClick(screenName);
    },
  };
}
