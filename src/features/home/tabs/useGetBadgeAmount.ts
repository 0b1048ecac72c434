import { useAccountPendingVerifications } from '@/domain/account/useAccountPendingVerifications';
import { useInboxAlertCount } from '@/domain/inbox/InboxAlertCountProvider';
import { useSellerInsightsBadge } from '@/domain/selling/insights/useSellerInsightsBadge';
import { AccountSettingsRoute } from '@/navigation/routes/account';
import { NotificationsRoute } from '@/navigation/routes/messages';
import { MyPostsRoute } from '@/navigation/routes/selling';
import { type BadgeAmount, DOT } from './badge';

/** The mark on each tab, by route name. */
export function useGetBadgeAmount() {
  const { unreadAlertCount } = useInboxAlertCount();
  const { hasPendingVerifications } = useAccountPendingVerifications();
  const { showInsightsBadge } = useSellerInsightsBadge();
  const amounts: Partial<Record<string, BadgeAmount>> = {
    [NotificationsRoute.Inbox]: unreadAlertCount?.total,
    [AccountSettingsRoute.Account]: hasPendingVerifications ? DOT : undefined,
    [MyPostsRoute.MyPostsTabNavigator]: showInsightsBadge ? DOT : undefined,
  };
  return {
    getBadgeAmount: (tab: string): BadgeAmount | undefined => amounts[tab] || undefined,
  };
}
