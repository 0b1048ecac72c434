import { useState } from 'react';
import { LDPostFlowAnalyticsStep1 } from '@/analytics/post-flow/LDPostFlowAnalyticsStep1';
import { PostFlowStepOneElement } from '@/analytics/post-flow/postFlowNames';
import { AnalyticsActionType } from '@/analytics/uiEvent';
import { useLogOnce } from '@/analytics/useLogOnce';
import { LDCameraRoll } from '@/domain/photos/LDCameraRoll';
import type { DraftPhoto } from '@/domain/selling/draft/ListingDraft';
import { usePresentError } from '@/frame/usePresentError';
import { useSingleAction } from '@/kit/core/hooks/useSingleAction';
import { usePhotoSelection } from './usePhotoSelection';

const { Click, Show } = AnalyticsActionType;
const { Reset, Rotate } = PostFlowStepOneElement;

/** Turns a photo. Each turn is a new file, so that the photo itself stays until the seller is done. */
export function usePhotoEdit(photo: DraftPhoto) {
  const { directoryPath } = usePhotoSelection();
  const [current, setCurrent] = useState(photo);
  const presentError = usePresentError();
  const log = (element: string, action: AnalyticsActionType) =>
    LDPostFlowAnalyticsStep1.trackPhotoEdit(element, action, photo.uri, photo.uuid);
  useLogOnce(() => {
    log(Reset, Show);
    log(Rotate, Show);
  });

  const { run: rotate, loading: isRotating } = useSingleAction(async () => {
    log(Rotate, Click);
    try {
      const turned = await LDCameraRoll.rotatePhoto({ uri: current.uri, rotationDegree: 90, directoryPath });
      setCurrent({ ...photo, ...turned, uuid: undefined, isStored: true });
    } catch (error) {
      presentError({ error });
    }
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
