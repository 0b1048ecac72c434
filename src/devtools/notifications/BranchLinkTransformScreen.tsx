import { useScreenEvents } from '@/frame/useScreenEvents';
import { ScreenContent } from '@/kit/core/screen/ScreenContent';
import { Text } from '@/kit/core/Text';
import { DevSettingsScreen } from '../DevSettingsScreen';
import { NotificationsRoute } from '../routes';

const CONTENT = 'This is the screen content';

export function BranchLinkTransformScreen() {
  useScreenEvents(NotificationsRoute.BranchLinkTransformationSettingsScreen);
  return (
    <DevSettingsScreen title="Branch Link Transformation" testId="BranchLinkTransformScreen">
      <ScreenContent>
        <Text>{CONTENT}</Text>
      </ScreenContent>
    </DevSettingsScreen>
  );
}
