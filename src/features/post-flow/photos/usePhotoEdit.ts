import { useState } from 'react';
import { LDPostFlowAnalyticsStep1 } from '@/analytics/post-flow/LDPostFlowAnalyticsStep1';
import { PostFlowStepOneElement } from '@/analytics/post-flow/postFlowNames';
import { AnalyticsActionType } from '@/analytics/uiEvent';
import { useLogOnce } from '@/analytics/useLogOnce';
import { LDCameraRoll } from '@/domain/photos/LDCameraRoll';
import type { DraftPhoto } from '@/domain/selling/draft/ListingDraft';
import { useAction } from '@/frame/useAction';
import { usePhotoSelection } from './usePhotoSelection';

const { Click, Show } = AnalyticsActionType;
const { Reset, Rotate } = PostFlowStepOneElement;

/** Turns a photo. Each turn is a new file, so that the photo itself stays until the seller is done. */
export function usePhotoEdit(photo: DraftPhoto) {
  const { directoryPath } = usePhotoSelection();
  const [current, setCurrent] = useState(photo);
  const log = (element: string, action: AnalyticsActionType) =>
    LDPostFlowAnalyticsStep1.trackPhotoEdit(element, action, photo.uri, photo.uuid);
  useLogOnce(() => {
    log(Reset, Show);
    log(Rotate, Show);
  });

  const { run: rotate, loading: isRotating } = useAction(async () => {
    log(Rotate, Click);
    const turned = await LDCameraRoll.rotatePhoto({ uri: current.uri, rotationDegree: 90, directoryPath });
    setCurrent({ ...photo, ...turned, uuid: undefined, isStored: true });
  });
  return {
    /** The photo as it looks now. */
    current,
    isChanged: current.uri !== photo.uri,
    isRotating,
    rotate,
    reset: () => {
      log(Reset, Click);
      setCurrent(photo);
    },
  };
}
