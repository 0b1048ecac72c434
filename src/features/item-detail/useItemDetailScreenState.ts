import { LDNavigation } from '@/navigation/LDNavigation';
import { useItemDetailAnalytics } from './useItemDetailAnalytics';

/** The way back from the item's page. */
export function useItemDetailScreenState() {
  const { logBackClick } = useItemDetailAnalytics();
  return {
    handleBackButtonClick: () => {
      logBackClick();
      LDNavigation.goBack();
    },
  };
}
