import { useIntl } from 'react-intl';
import { useBusinessAccountNavigation } from '@/domain/account/useBusinessAccountNavigation';
import { useAutoResponderEnabled, useQuickRepliesEnabled } from '@/domain/account/useBusinessTools';
import { useBusinessPortalNavigation } from '@/domain/selling/useBusinessPortalNavigation';
import { useCurrentUser } from '@/domain/session/useCurrentUser';
import { Screen } from '@/frame/Screen';
import { TitledHeader } from '@/frame/TitledHeader';
import { useScreenEvents } from '@/frame/useScreenEvents';
import { OpenNewTabOutlined } from '@/kit/core/icons/OpenNewTabOutlined';
import { ScreenContent } from '@/kit/core/screen/ScreenContent';
import { AccountSettingsItem } from '@/kit/features/account/AccountSettingsItem';
import { BusinessAccountRoute } from '@/navigation/routes/account';
import { businessToolsMessages as messages } from './businessTools.messages';

/** What businesses have beyond ordinary selling. */
export function BusinessToolsScreen() {
  const { formatMessage } = useIntl();
  const { user } = useCurrentUser();
  const { isQuickRepliesEnabled } = useQuickRepliesEnabled();
  const { isAutoResponderEnabled } = useAutoResponderEnabled();
  const { navigateToQuickReplies, navigateToAutoResponder } = useBusinessAccountNavigation();
  const { navigateToBusinessPortal } = useBusinessPortalNavigation();
  useScreenEvents(BusinessAccountRoute.BusinessTools);
  const edit = formatMessage(messages.edit);
  return (
    <Screen name={BusinessAccountRoute.BusinessTools}>
      <TitledHeader title={formatMessage(messages.title)} />
      <ScreenContent gutter scrollable>
        <AccountSettingsItem
          divider
          label={formatMessage(messages.businessAccountId)}
          action={user?.profile?.businessAccountId}
        />
        <AccountSettingsItem
          divider
          label={formatMessage(messages.businessPortal)}
          action={<OpenNewTabOutlined color="primary" />}
          onClick={() => navigateToBusinessPortal()}
        />
        {isQuickRepliesEnabled && (
          <AccountSettingsItem
            divider
            label={formatMessage(messages.quickReplies)}
            action={edit}
            onClick={navigateToQuickReplies}
          />
        )}
        {isAutoResponderEnabled && (
          <AccountSettingsItem
            divider
            label={formatMessage(messages.autoResponder)}
            action={edit}
            onClick={navigateToAutoResponder}
          />
        )}
      </ScreenContent>
    </Screen>
  );
}
