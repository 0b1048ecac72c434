import { useRef, useState } from 'react';
import { useIntl } from 'react-intl';
import { handleOpenSettings } from '@/domain/permissions/handleOpenSettings';
import { usePresentError } from '@/frame/usePresentError';
import { useUpdateNotificationPreferenceChannelMutation } from '@/graphql/generated/notifications';
import { Text } from '@/kit/core/Text';
import { UserNotificationsToggleSwitch } from '@/kit/features/account/UserNotificationsToggleSwitch';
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
  const [update] = useUpdateNotificationPreferenceChannelMutation();
  const { isOn, change } = useSentSwitch(channel.checked, (enabled) =>
    update({ variables: { preferenceId, channelType: type, enabled } }),
  );
  const { showPermissionBanner } = useShowPushBanner();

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

/**
 * Follows each press at once. Changes are sent one after another, as they could arrive in the wrong order, and a failure
 * leads back to what the server has taken last.
 */
function useSentSwitch(initial: boolean, send: (isOn: boolean) => Promise<unknown>) {
  const presentError = usePresentError();
  const [isOn, setIsOn] = useState(initial);
  const taken = useRef(initial);
  const latest = useRef(Promise.resolve());

  function change(next: boolean) {
    setIsOn(next);
    const turn = latest.current.then(async () => {
      try {
        await send(next);
        taken.current = next;
      } catch (error) {
        // Of a change that was taken back since nobody needs to hear.
        if (latest.current !== turn) return;
        presentError({ error });
        setIsOn(taken.current);
      }
    });
    latest.current = turn;
  }

  return { isOn, change };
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
