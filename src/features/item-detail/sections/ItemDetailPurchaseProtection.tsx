import { ItemPurchaseProtection } from '@/domain/listing/ItemPurchaseProtection';
import { HelpArticleId } from '@/navigation/help/HelpArticleId';
import { useHelpCenterNavigation } from '@/navigation/help/useHelpCenterNavigation';
import { useItemDetailAnalytics } from '../useItemDetailAnalytics';

export function ItemDetailPurchaseProtection() {
  const { logPurchaseProtectionClick } = useItemDetailAnalytics();
  const { navigateToHelpArticle } = useHelpCenterNavigation();
  const learnMore = () => {
    logPurchaseProtectionClick();
    navigateToHelpArticle(HelpArticleId.PurchaseProtectionPolicy);
  };
  return <ItemPurchaseProtection onLearnMore={learnMore} />;
}
