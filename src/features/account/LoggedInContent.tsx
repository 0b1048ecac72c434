import { ScrollView } from 'react-native';
import {
  PendingVerifications,
  useAccountPendingVerifications,
} from '@/domain/account/useAccountPendingVerifications';
import type { User } from '@/domain/session/AuthUserProvider';
import { AccountSections } from './AccountSections';
import { AppVersion } from './AppVersion';
import { EnablePushNotificationView } from './EnablePushNotificationView';
import { DailyStreak } from './header/DailyStreak';
import { UserInfo } from './header/UserInfo';
import { PremiumAccountEntryPoint } from './premium/PremiumAccountEntryPoint';
import { useScrollToRowAndFlash } from './useScrollToRowAndFlash';
import { VerificationBadges } from './VerificationBadges';

export function LoggedInContent({ user }: { user: User }) {
  const { pendingVerifications } = useAccountPendingVerifications();
  const { scrollViewRef, settingsRowRef, scrollToSettingsRow, flash } = useScrollToRowAndFlash(
    PendingVerifications.ACCOUNT_SETTINGS,
    pendingVerifications.accountSettings,
  );
  return (
    // The settings row has its final place only once the page is laid out: scroll to it then.
    <ScrollView ref={scrollViewRef} onContentSizeChange={scrollToSettingsRow}>
      <UserInfo userInfo={user} />
      <DailyStreak days={user.profile?.dailyStreak} />
      <PremiumAccountEntryPoint screenName="AccountScreen" />
      <VerificationBadges />
      <EnablePushNotificationView />
      <AccountSections
        user={user}
        settingsRowRef={settingsRowRef}
        settingsAttention={{ dot: pendingVerifications.accountSettings, flash }}
      />
      <AppVersion />
    </ScrollView>
  );
}
