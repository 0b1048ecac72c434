import { useAccountPendingVerifications } from '@/domain/account/useAccountPendingVerifications';
import { useInboxAlertCount } from '@/domain/inbox/InboxAlertCountProvider';
import { AccountSettingsRoute } from '@/navigation/routes/account';
import { NotificationsRoute } from '@/navigation/routes/messages';
import { type BadgeAmount, DOT } from './badge';

/** The mark on each tab, by route name. */
export function useGetBadgeAmount() {
  const { unreadAlertCount } = useInboxAlertCount();
  const { hasPendingVerifications } = useAccountPendingVerifications();
  const amounts: Partial<Record<string, BadgeAmount>> = {
    [NotificationsRoute.Inbox]: unreadAlertCount?.total,
    [AccountSettingsRoute.Account]: hasPendingVerifications ? DOT : undefined,
  };
  return {
    getBadgeAmount: (tab: string): BadgeAmount | undefined => amounts[tab] || undefined,
  };
}
