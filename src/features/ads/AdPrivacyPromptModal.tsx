import { useRef } from 'react';
import { useIntl } from 'react-intl';
import { setupAppsflyer } from '@/analytics/appsflyer';
import { useAdTracking } from '@/analytics/useAdTracking';
import { Button } from '@/kit/core/Button';
import { commonActions } from '@/kit/core/dialog/commonActions.messages';
import { CloseButton } from '@/kit/core/screen/CloseButton';
import type { BottomSheetHandle } from '@/kit/core/sheet/BottomSheet';
import { BottomSheetModal } from '@/kit/core/sheet/BottomSheetModal';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { LDAdsPermissions } from '@/kit/native/icons/LDAdsPermissions';
import { LDSVG } from '@/kit/native/LDSVG';
import { useCloseScreen } from '@/navigation/useCloseScreen';
import { AdTrackingPermission } from '@/platform/permissions/AdTrackingPermission';
import { adPrivacyPromptMessages as messages } from './adPrivacyPrompt.messages';

/** Explains what tracking is for, before the phone's own question appears. */
export function AdPrivacyPromptModal() {
  const styles = useStyles();
  const { formatMessage } = useIntl();
  const sheet = useRef<BottomSheetHandle>(null);
  const closeScreen = useCloseScreen();
  const [, { requestAdTrackingPermission }] = useAdTracking();
  const close = () => sheet.current?.close();

  async function ask() {
    const answer = await requestAdTrackingPermission();
    if (answer !== AdTrackingPermission.IOSStatusNotDetermined) setupAppsflyer();
  }
  return (
    <BottomSheetModal
      ref={sheet}
      name="ad-privacy-modal"
      portal={false}
      BottomSheetProps={{ onClose: () => closeScreen(() => void ask().catch(() => undefined)) }}
      ScreenHeaderProps={{
        title: formatMessage(messages.title),
        rightAction: <CloseButton onClick={close} />,
      }}
      ScreenContentProps={{ cx: styles.content }}
    >
      <LDSVG localSVG={LDAdsPermissions} />
      <Text align="center">{formatMessage(messages.message)}</Text>
      <Button variant="primary" size="large" fullWidth onClick={close} testId="optional-update-app-button">
        {formatMessage(commonActions.continue)}
      </Button>
    </BottomSheetModal>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  content: { alignItems: 'center', gap: spacing(3), paddingVertical: spacing(2) },
}));
