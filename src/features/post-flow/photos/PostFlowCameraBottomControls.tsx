import { useIntl } from 'react-intl';
import { LDPostFlowAnalyticsStep1 } from '@/analytics/post-flow/LDPostFlowAnalyticsStep1';
import {
  PostFlowElement,
  PostFlowScreenName,
  PostFlowStepOneElement,
} from '@/analytics/post-flow/postFlowNames';
import { AnalyticsActionType } from '@/analytics/uiEvent';
import { useLogOnce } from '@/analytics/useLogOnce';
import { CameraShutter } from '@/domain/photos/camera/CameraShutter';
import { cameraMessages as messages } from '@/domain/photos/camera/camera.messages';
import { attemptNavigationToPhotoGallery } from '@/domain/photos/photoPermissions';
import { useAction } from '@/frame/useAction';
import { Box } from '@/kit/core/Box';
import { ButtonBase } from '@/kit/core/ButtonBase';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { LDCameraRoll } from '@/kit/native/icons/LDCameraRoll';
import { LDSVG } from '@/kit/native/LDSVG';
import { LDText } from '@/kit/native/LDText';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import { usePhotoSelection } from './usePhotoSelection';
import { useReturnToStep } from './useReturnToStep';

interface PostFlowCameraBottomControlsProps {
  onCaptureButtonClicked: () => void;
  enabledCaptureButton: boolean;
  baseTestID?: string;
}

const { trackCamera } = LDPostFlowAnalyticsStep1;

export function PostFlowCameraBottomControls({
  onCaptureButtonClicked,
  enabledCaptureButton,
  baseTestID = 'post-flow-camera-screen',
}: PostFlowCameraBottomControlsProps) {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const returnToStep = useReturnToStep();
  const { draftSelectedPhotos, maxNumberOfPhotos, doneWithPhotos } = usePhotoSelection();
  const count = draftSelectedPhotos.length;
  useLogOnce(() => {
    trackCamera(PostFlowStepOneElement.CameraRoll, AnalyticsActionType.Show, count);
    trackCamera(PostFlowElement.Done, AnalyticsActionType.Show, count);
  });

  const openLibrary = () => {
    trackCamera(PostFlowStepOneElement.CameraRoll, AnalyticsActionType.Click, count);
    attemptNavigationToPhotoGallery(
      LDNavigableRoute.PostFlowImagePicker,
      undefined,
      PostFlowScreenName.PostItem1_Photo,
    );
  };
  const { run: finish } = useAction(async () => {
    trackCamera(PostFlowElement.Done, AnalyticsActionType.Click, count);
    await doneWithPhotos();
    returnToStep();
  });

  return (
    <Box cx={styles.bar}>
      <ButtonBase onClick={openLibrary} testId={`${baseTestID}.gallery-preview`} cx={styles.control}>
        <LDSVG localSVG={LDCameraRoll} tint="alwaysLight" />
        <LDText textType="tertiaryBody2" color="alwaysLight">
          {formatMessage(messages.library)}
        </LDText>
      </ButtonBase>
      <CameraShutter
        disabled={!enabledCaptureButton || count >= maxNumberOfPhotos}
        onClick={onCaptureButtonClicked}
        testId={`${baseTestID}.capture`}
      />
      <ButtonBase onClick={finish} testId={`${baseTestID}.done`} cx={styles.control}>
        <LDText textType="primaryBody1" color="alwaysLight">
          {formatMessage(messages.done)}
        </LDText>
      </ButtonBase>
    </Box>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  bar: { flexDirection: 'row', paddingVertical: spacing(1) },
  control: { flex: 1, minHeight: 64, alignItems: 'center', justifyContent: 'center', gap: 4 },
}));
