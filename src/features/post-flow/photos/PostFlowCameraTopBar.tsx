import { useIntl } from 'react-intl';
import { LDPostFlowAnalyticsStep1 } from '@/analytics/post-flow/LDPostFlowAnalyticsStep1';
import { PostFlowElement, PostFlowStepOneElement } from '@/analytics/post-flow/postFlowNames';
import { AnalyticsActionType } from '@/analytics/uiEvent';
import { useLogOnce } from '@/analytics/useLogOnce';
import { LDCameraFlashLightAuto } from '@/kit/native/icons/LDCameraFlashLightAuto';
import { LDCameraFlashLightOff } from '@/kit/native/icons/LDCameraFlashLightOff';
import { LDCameraFlashLightOn } from '@/kit/native/icons/LDCameraFlashLightOn';
import { LDCameraFlip } from '@/kit/native/icons/LDCameraFlip';
import { LDNavigationBar } from '@/kit/native/LDNavigationBar';
import { useCloseScreen } from '@/navigation/useCloseScreen';
import { cameraMessages as messages } from './camera.messages';
import { usePhotoSelection } from './usePhotoSelection';

/** Each press leads to the next. */
export const flashLightModes = ['auto', 'on', 'off'] as const;
export type FlashMode = (typeof flashLightModes)[number];

const looks = {
  auto: { icon: LDCameraFlashLightAuto, label: messages.flashAuto },
  on: { icon: LDCameraFlashLightOn, label: messages.flashOn },
  off: { icon: LDCameraFlashLightOff, label: messages.flashOff },
};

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
  const closeScreen = useCloseScreen();
  const { selectedPhotos, setDraftSelectedPhotos } = usePhotoSelection();
  useLogOnce(() => {
    trackCamera(flashElement(flashLightMode), AnalyticsActionType.Show);
    trackCamera(PostFlowElement.Cancel, AnalyticsActionType.Show);
  });

  const cancel = () => {
    trackCamera(PostFlowElement.Cancel, AnalyticsActionType.Click);
    setDraftSelectedPhotos(selectedPhotos);
    closeScreen();
  };
  const changeFlash = () => {
    const next = (flashLightModes.indexOf(flashLightMode) + 1) % flashLightModes.length;
    setFlashLightMode(flashLightModes[next] ?? 'auto');
    trackCamera(flashElement(flashLightMode), AnalyticsActionType.Click);
  };
  const { icon, label } = looks[flashLightMode];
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
