import { useEffect } from 'react';
import { ItemDetailElementName } from '@/analytics/item-detail/itemDetailNames';
import { HelpArticleId } from '@/config/HelpArticleId';
import { LDMargin } from '@/kit/native/LDMargin';
import { LDPurchaseProtection } from '@/kit/native/LDPurchaseProtection';
import { useHelpCenterNavigation } from '@/navigation/help/useHelpCenterNavigation';

interface LDPurchaseProtectionSectionProps {
  trackShowEvent?: (element: ItemDetailElementName) => void;
  trackClickEvent?: (element: ItemDetailElementName) => void;
  isMerchant?: boolean;
}

const { ProPurchaseProtectionLearnMore } = ItemDetailElementName;

/** Purchase protection: buyers can get their money back. With a way to the rules. */
export function LDPurchaseProtectionSection({
  trackShowEvent,
  trackClickEvent,
  isMerchant = false,
}: LDPurchaseProtectionSectionProps) {
  const { navigateToHelpArticle } = useHelpCenterNavigation();
  useEffect(() => trackShowEvent?.(ProPurchaseProtectionLearnMore), [trackShowEvent]);

  function learnMore() {
    trackClickEvent?.(ProPurchaseProtectionLearnMore);
    navigateToHelpArticle(HelpArticleId.PurchaseProtectionPolicy);
  }

  return (
    <LDMargin grow={1} marginStep={4}>
      <LDPurchaseProtection isMerchant={isMerchant} iconSize="large" onLearnMoreClick={learnMore} />
    </LDMargin>
  );
}
