import { ItemPurchaseProtection } from '@/domain/listing/ItemPurchaseProtection';
import { HelpArticleId } from '@/navigation/help/HelpArticleId';
import { useHelpCenterNavigation } from '@/navigation/help/useHelpCenterNavigation';
import type { SectionProps } from './SectionProps';

export function ItemDetailPurchaseProtection({ analytics }: Pick<SectionProps, 'analytics'>) {
  const { navigateToHelpArticle } = useHelpCenterNavigation();
  const learnMore = () => {
    analytics.logPurchaseProtectionClick();
    navigateToHelpArticle(HelpArticleId.PurchaseProtectionPolicy);
  };
  return <ItemPurchaseProtection onLearnMore={learnMore} />;
}
