import { useIntl } from 'react-intl';
import { PhoenixBetaButton } from '@/domain/ai-posting/PhoenixBetaButton';
import { PhoenixPostFlowElementNames } from '@/domain/ai-posting/phoenixNames';
import { usePhoenixAnalytics } from '@/domain/ai-posting/usePhoenixAnalytics';
import { usePhoenixPostflowExperiment } from '@/domain/ai-posting/usePhoenixPostflowExperiment';
import { useSwitchPostFlow } from '@/domain/ai-posting/useSwitchPostFlow';
import { FullScreenCamera } from '@/domain/photos/full-screen-camera/FullScreenCamera';
import { Box } from '@/kit/core/Box';
import { commonActions } from '@/kit/core/dialog/commonActions.messages';
import { BackButton } from '@/kit/core/screen/BackButton';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { isValidDraft } from '../form/isValidDraft';
import { usePhoenixPostFlow } from '../PhoenixPostFlowContext';
import { phoenixPostFlowMessages as messages } from '../phoenixPostFlow.messages';
import { LOW_HEIGHT } from '../sheet/PhoenixBottomSheet';
import { useCameraRollComingSoonDialog } from './useCameraRollComingSoonDialog';
import { usePhotoActions } from './usePhotoActions';

/** Takes the photos of the listing. Its low sheet covers what the footer says before the first photo. */
export function PhoenixCamera({ onClose }: { onClose: () => void }) {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const { item } = usePhoenixPostFlow();
  const { maxPhotos, cameraRollEnabled } = usePhoenixPostflowExperiment();
  const { openAreYouSureDialog, openComingSoonDialog } = useCameraRollComingSoonDialog(item);
  const { switchToClassic } = useSwitchPostFlow();
  const { trackPhoenixUIClickEvent, sendBetaButtonToggledEvent } = usePhoenixAnalytics();
  const photoActions = usePhotoActions();

  function leaveBeta() {
    const hasDraft = isValidDraft(item);
    sendBetaButtonToggledEvent(item, hasDraft, true);
    if (hasDraft) openAreYouSureDialog();
    else switchToClassic();
  }

  return (
    <FullScreenCamera
      {...photoActions}
      enableMultiPhotoSelection
      limit={maxPhotos}
      blockCameraRoll={!cameraRollEnabled}
      onCameraRollOpen={() => {
        trackPhoenixUIClickEvent(PhoenixPostFlowElementNames.ImageGallery);
        if (!cameraRollEnabled) openComingSoonDialog();
      }}
      HeaderProps={{
        title: formatMessage(messages.screenTitle),
        leftAction: (
          <BackButton
            icon="close"
            color="alwaysLight"
            aria-label={formatMessage(commonActions.close)}
            onClick={onClose}
          />
        ),
        rightAction: <PhoenixBetaButton onClick={leaveBeta} />,
      }}
      footerComponent={
        <Box cx={styles.footer}>
          <Text variant="h5" align="center" cx={styles.light}>
            {formatMessage(messages.footerTitle)}
          </Text>
          <Text align="center" cx={styles.light}>
            {formatMessage(messages.footerDescription)}
          </Text>
        </Box>
      }
      testId="PhoenixCamera"
    />
  );
}

/** What the camera leaves free below its footer. */
const CAMERA_INSET = 24;

const useStyles = makeStyles(({ palette, spacing }) => ({
  footer: {
    height: LOW_HEIGHT + CAMERA_INSET,
    justifyContent: 'center',
    gap: spacing(1),
    marginTop: spacing(2),
    marginBottom: -CAMERA_INSET,
    paddingBottom: CAMERA_INSET,
    backgroundColor: '#000000',
  },
  light: { color: palette.common.alwaysLight },
}));
