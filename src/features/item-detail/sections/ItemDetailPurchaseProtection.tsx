import { HelpArticleId } from '@/config/HelpArticleId';
import { useHelpCenterNavigation } from '@/navigation/help/useHelpCenterNavigation';
import { ItemPurchaseProtection } from '../info/ItemPurchaseProtection';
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
