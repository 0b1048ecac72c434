import { useAdAction } from '../useAdAction';
import {
  type AdAssetName,
  type CustomNativePayload,
  LDGoogleAdCustomNativeFormatId,
} from './customNativePayload';
import { DirectSoldBanner } from './DirectSoldBanner';
import { DirectSoldMRec } from './DirectSoldMRec';

interface LDGoogleAdCustomNativeProps {
  payload: CustomNativePayload;
  /** Hears at once which part of the ad was pressed, whatever becomes of the action. */
  onClicked?: (asset: AdAssetName) => void;
  testId?: string;
}

const { DirectSoldBanner: BANNER, DirectSoldMRec: MREC } = LDGoogleAdCustomNativeFormatId;

/** How each format looks, and what its largest part is called. */
const formats = new Map<string, { View: typeof DirectSoldBanner; body: AdAssetName }>([
  [BANNER, { View: DirectSoldBanner, body: 'businessLogoLink' }],
  [MREC, { View: DirectSoldMRec, body: 'imageLink' }],
]);

/** An ad that a business has bought from the marketplace itself. Other formats are the ad network's to draw. */
export function LDGoogleAdCustomNative({ payload, onClicked, testId }: LDGoogleAdCustomNativeProps) {
  const runAction = useAdAction();
  const format = formats.get(payload.formatId ?? '');
  if (!format) return null;

  const { callToActionType: type, callToAction: target, businessName } = payload;
  const press = (asset: AdAssetName) => () => {
    void runAction({ type, target, businessName });
    onClicked?.(asset);
  };
  return (
    <format.View
      payload={payload}
      buttonClick={press('callToActionLabel')}
      imageClick={press(format.body)}
      testId={testId}
    />
  );
}
