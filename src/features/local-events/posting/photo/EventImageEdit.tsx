import { useEffect, useEffectEvent, useState } from 'react';
import { useWindowDimensions } from 'react-native';
import { PhotoFraming } from '@/domain/photos/edit/PhotoFraming';
import { LDCameraRoll } from '@/domain/photos/LDCameraRoll';
import { useAction } from '@/frame/useAction';
import { useScreenEvents } from '@/frame/useScreenEvents';
import type { Placement } from '@/kit/native/zoomAt';
import { LocalEventPostingRoute } from '@/navigation/routes/localEvents';
import { useCloseScreen } from '@/navigation/useCloseScreen';
import { randomUUID } from '@/platform/device/random';
import type { Frame } from '@/platform/photos/photoFiles';
import { EVENT_IMAGE_ASPECT_RATIO } from '../../eventImage';
import { EVENT_POSTING_DIRECTORY_PATH, type PhotoToFrame, useEventPhotos } from './LocalEventPhotoProvider';

const NAME = LocalEventPostingRoute.EventImageEdit;
const MARGIN = 20;
const directoryPath = EVENT_POSTING_DIRECTORY_PATH;

/** Chooses the part of a photo by which an event is shown. */
export function EventImageEdit() {
  const { photoToFrame } = useEventPhotos();
  const closeScreen = useCloseScreen();
  useScreenEvents(NAME);
  const isMissing = !photoToFrame;
  const close = useEffectEvent(() => closeScreen());
  useEffect(() => {
    if (isMissing) close();
  }, [isMissing]);
  return photoToFrame ? <ImageCropper {...photoToFrame} onClose={() => closeScreen()} /> : null;
}

function ImageCropper({ original, turned, placement, onClose }: PhotoToFrame & { onClose: () => void }) {
  const { setPhoto } = useEventPhotos();
  const [current, setCurrent] = useState(turned ?? original);
  const windowSize = useWindowDimensions();
  const width = Math.min(windowSize.width - 2 * MARGIN, windowSize.height * 0.6 * EVENT_IMAGE_ASPECT_RATIO);

  const { run: rotate } = useAction(async () => {
    const file = await LDCameraRoll.rotatePhoto({ uri: current.uri, rotationDegree: 90, directoryPath });
    setCurrent({ ...original, ...file });
  });
  const { run: save } = useAction(async (frame: Frame, chosen: Placement) => {
    const crop = await LDCameraRoll.cropPhoto({ uri: current.uri, directoryPath, ...frame });
    const cropped = { ...crop, id: randomUUID(), isStored: true };
    setPhoto({ original, turned: current, placement: chosen, cropped });
    onClose();
  });

  return (
    <PhotoFraming
      // A turned photo is framed anew.
      key={current.uri}
      screenName={NAME}
      photo={current}
      window={{ width, height: width / EVENT_IMAGE_ASPECT_RATIO }}
      initialPlacement={current === turned ? placement : undefined}
      onCancel={onClose}
      onReset={() => setCurrent(original)}
      onRotate={rotate}
      onDone={save}
    />
  );
}
