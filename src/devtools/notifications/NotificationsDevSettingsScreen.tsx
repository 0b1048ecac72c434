import { type ParamListBase, useNavigation } from '@react-navigation/native';
import type { StackNavigationProp } from '@react-navigation/stack';
import { useScreenEvents } from '@/frame/useScreenEvents';
import { CalendarOutlined } from '@/kit/core/icons/CalendarOutlined';
import { HeartOutlined } from '@/kit/core/icons/HeartOutlined';
import { LinkOutlined } from '@/kit/core/icons/LinkOutlined';
import { ScreenContent } from '@/kit/core/screen/ScreenContent';
import { DevSettingsScreen } from '../DevSettingsScreen';
import { DevSettingsMenuItem } from '../menu/DevSettingsMenuItem';
import { NotificationsRoute } from '../routes';

const testId = 'NotificationsDevSettingsScreen';

export function NotificationsDevSettingsScreen() {
  useScreenEvents(NotificationsRoute.NotificationsDevSettingsScreen);
  const { navigate } = useNavigation<StackNavigationProp<ParamListBase>>();
  return (
    <DevSettingsScreen title="Notifications" testId={testId}>
      <ScreenContent>
        <DevSettingsMenuItem
          label="Fatigue Logic"
          Icon={CalendarOutlined}
          onClick={() => navigate(NotificationsRoute.FatigueLogicSettingsScreen)}
          testId={`${testId}.FatigueLogicMenuItem`}
        />
        <DevSettingsMenuItem
          label="Branch Link Transformation"
          Icon={LinkOutlined}
          onClick={() => navigate(NotificationsRoute.BranchLinkTransformationSettingsScreen)}
          testId={`${testId}.BranchLinkTransformationMenuItem`}
        />
        <DevSettingsMenuItem
          label="Heartbeat"
          Icon={HeartOutlined}
          onClick={() => navigate(NotificationsRoute.HeartbeatSettingsScreen)}
          testId={`${testId}.HeartbeatSettingsMenuItem`}
        />
      </ScreenContent>
    </DevSettingsScreen>
  );
}
