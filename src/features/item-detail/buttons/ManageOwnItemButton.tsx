import { useIntl } from 'react-intl';
import { useItemDashboardNavigation } from '@/domain/selling/useItemDashboardNavigation';
import { Button } from '@/kit/core/Button';
import { useItemDetailData } from '../ItemDetailDataContext';
import { itemDetailMessages as messages } from '../itemDetail.messages';
import { useItemDetailAnalytics } from '../useItemDetailAnalytics';

/** Leads sellers from what others see of their item to where they edit, promote and sell it. */
export function ManageOwnItemButton() {
  const { formatMessage } = useIntl();
  const { listing } = useItemDetailData();
  const { navigateToItemDashboard } = useItemDashboardNavigation();
  const { logManageItemClick } = useItemDetailAnalytics();
  const { listingId } = listing;
  if (!listingId) return null;

  const manage = () => {
    logManageItemClick();
    navigateToItemDashboard({ listingId });
  };
  return (
    <Button size="large" variant="primary" onClick={manage}>
      {formatMessage(messages.manageOwnItem)}
    </Button>
  );
}
