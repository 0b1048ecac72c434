import { useIntl } from 'react-intl';
import { LDPostFlowAnalyticsStep1 } from '@/analytics/post-flow/LDPostFlowAnalyticsStep1';
import { PostFlowElement, PostFlowStepOneElement } from '@/analytics/post-flow/postFlowNames';
import { AnalyticsActionType } from '@/analytics/uiEvent';
import { useLogOnce } from '@/analytics/useLogOnce';
import { cameraMessages as messages } from '@/domain/photos/camera/camera.messages';
import { type FlashMode, flashLights } from '@/domain/photos/camera/flashLights';
import { LDCameraFlip } from '@/kit/native/icons/LDCameraFlip';
import { LDNavigationBar } from '@/kit/native/LDNavigationBar';
import { usePhotoSelection } from './usePhotoSelection';
import { useReturnToStep } from './useReturnToStep';

interface PostFlowCameraTopBarProps {
  isBackCamera: boolean;
  setIsBackCamera: (isBack: boolean) => void;
  flashLightMode: FlashMode;
  setFlashLightMode: (mode: FlashMode) => void;
  isFlashLightSupported: boolean;
  baseTestID: string;
}

const { trackCamera } = LDPostFlowAnalyticsStep1;
const flashElement = (mode: FlashMode) =>
  mode === 'off' ? PostFlowStepOneElement.FlashOff : PostFlowStepOneElement.FlashOn;

export function PostFlowCameraTopBar({
  isBackCamera,
  setIsBackCamera,
  flashLightMode,
  setFlashLightMode,
  isFlashLightSupported,
  baseTestID,
}: PostFlowCameraTopBarProps) {
  const { formatMessage } = useIntl();
  const returnToStep = useReturnToStep();
  const { selectedPhotos, setDraftSelectedPhotos } = usePhotoSelection();
  useLogOnce(() => {
    trackCamera(flashElement(flashLightMode), AnalyticsActionType.Show);
    trackCamera(PostFlowElement.Cancel, AnalyticsActionType.Show);
  });

  const cancel = () => {
    trackCamera(PostFlowElement.Cancel, AnalyticsActionType.Click);
    setDraftSelectedPhotos(selectedPhotos);
    returnToStep();
  };
  const changeFlash = () => {
    setFlashLightMode(flashLights[flashLightMode].next);
    trackCamera(flashElement(flashLightMode), AnalyticsActionType.Click);
  };
  const { icon, label } = flashLights[flashLightMode];
  const flashItem = {
    icon,
    accessibilityLabel: formatMessage(label),
    suffixTestID: `.camera-flash.${flashLightMode}`,
    pressHandler: changeFlash,
  };
  return (
    <LDNavigationBar
      title=""
      barBackgroundTint="alwaysDark"
      barItemsTint="alwaysLight"
      baseTestID={baseTestID}
      leftItems={[{ title: formatMessage(messages.cancel), suffixTestID: '.cancel', pressHandler: cancel }]}
      rightItems={[
        {
          icon: LDCameraFlip,
          accessibilityLabel: formatMessage(messages.flip),
          suffixTestID: '.flip',
          pressHandler: () => setIsBackCamera(!isBackCamera),
        },
        ...(isFlashLightSupported ? [flashItem] : []),
      ]}
    />
  );
}
