import { useScreenEvents } from '@/frame/useScreenEvents';
import { BottomSheetModal } from '@/kit/core/sheet/BottomSheetModal';
import { UserNotificationPreferenceGroup } from '@/kit/features/account/UserNotificationPreferenceGroup';
import { useCloseScreen } from '@/navigation/useCloseScreen';
import { useRequiredRouteParams } from '@/navigation/useRouteParams';
import { PrefChannel } from './PrefChannel';
import type { Preference } from './preferences';

const NAME = 'NotificationPreferencesModalScreen';

/** A sheet with the ways on which one kind of notification can come. */
export function NotificationPreferencesModalScreen() {
  const params = useRequiredRouteParams<{ preference: Preference }>('preference');
  const closeScreen = useCloseScreen();
  useScreenEvents(NAME);
  if (!params) return null;
  const { id, title, channels } = params.preference;
  return (
    <BottomSheetModal
      name={NAME}
      portal={false}
      ScreenHeaderProps={{ title, align: 'left' }}
      BottomSheetProps={{ onClose: () => closeScreen() }}
      testId={NAME}
    >
      <UserNotificationPreferenceGroup testId={`${NAME}PrefGroup`}>
        {channels?.map((channel) => (
          <PrefChannel key={channel.type} preferenceId={id} channel={channel} testId={`${NAME}ToggleRow`} />
        ))}
      </UserNotificationPreferenceGroup>
    </BottomSheetModal>
  );
}
