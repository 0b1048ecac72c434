import { useState } from 'react';
import { useIntl } from 'react-intl';
import { handleOpenSettings } from '@/domain/permissions/handleOpenSettings';
import { useUpdateNotificationPreferenceChannelMutation } from '@/graphql/generated/notifications';
import { Text } from '@/kit/core/Text';
import { UserNotificationsToggleSwitch } from '@/kit/features/account/UserNotificationsToggleSwitch';
import { LDCommonNavs } from '@/navigation/LDCommonNavs';
import { LDPermission } from '@/platform/permissions/permissions';
import { notificationPreferencesMessages as messages } from './notificationPreferences.messages';
import { type PreferenceChannel, PreferenceChannelType } from './preferences';
import { useShowPushBanner } from './useShowPushBanner';

interface PrefChannelProps {
  preferenceId: string;
  channel: PreferenceChannel;
  testId: string;
}

/** Turns one way of being notified on and off. */
export function PrefChannel({ preferenceId, channel, testId }: PrefChannelProps) {
  const { type, title, enabledSubtitle, disabledSubtitle } = channel;
  const [isOn, setIsOn] = useState(channel.checked);
  const [update] = useUpdateNotificationPreferenceChannelMutation();
  const { showPermissionBanner } = useShowPushBanner();

  async function change(enabled: boolean) {
    setIsOn(enabled);
    try {
      await update({ variables: { preferenceId, channelType: type, enabled } });
    } catch (error) {
      LDCommonNavs.presentError({ error });
      setIsOn(!enabled);
    }
  }

  if (type === PreferenceChannelType.Push && showPermissionBanner) {
    return (
      <UserNotificationsToggleSwitch
        disabled
        checked={false}
        title={title}
        onChange={() => handleOpenSettings(LDPermission.Notification)}
        overrideContent={<PushIsOff testId={`${testId}OverrideContent`} />}
        testId={testId}
      />
    );
  }
  return (
    <UserNotificationsToggleSwitch
      checked={isOn}
      title={title}
      enabledSubtitle={enabledSubtitle}
      disabledSubtitle={disabledSubtitle}
      onChange={change}
      testId={testId}
    />
  );
}

function PushIsOff({ testId }: { testId: string }) {
  const { formatMessage } = useIntl();
  return (
    <Text variant="secondaryBody2" color="secondary" testId={testId}>
      {formatMessage(messages.channelIsOff)}
      <Text variant="secondaryBody2" cx={{ textDecorationLine: 'underline' }}>
        {formatMessage(messages.enableChannel)}
      </Text>
    </Text>
  );
}
