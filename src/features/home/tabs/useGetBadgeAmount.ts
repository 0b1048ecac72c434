import { useInboxAlertCount } from '@/domain/inbox/InboxAlertCountProvider';
import { NotificationsRoute } from '@/navigation/routes/messages';
import type { BadgeAmount } from './badge';

/** The mark on each tab, by route name. */
export function useGetBadgeAmount() {
  const { unreadAlertCount } = useInboxAlertCount();
  const amounts: Partial<Record<string, BadgeAmount>> = {
    [NotificationsRoute.Inbox]: unreadAlertCount?.total,
  };
  return {
    getBadgeAmount: (tab: string): BadgeAmount | undefined => amounts[tab] || undefined,
  };
}
