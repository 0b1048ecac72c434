import { useWindowDimensions } from 'react-native';
import { LDPostFlowAnalyticsStep1 } from '@/analytics/post-flow/LDPostFlowAnalyticsStep1';
import { PostFlowElement } from '@/analytics/post-flow/postFlowNames';
import { AnalyticsActionType } from '@/analytics/uiEvent';
import { PhotoFraming } from '@/domain/photos/edit/PhotoFraming';
import { LDCameraRoll } from '@/domain/photos/LDCameraRoll';
import type { CoverPhotoEdits, DraftPhoto } from '@/domain/selling/draft/ListingDraft';
import { useListingDraft } from '@/domain/selling/draft/ListingDraftContext';
import { useAction } from '@/frame/useAction';
import type { Placement } from '@/kit/native/zoomAt';
import { useCloseScreen } from '@/navigation/useCloseScreen';
import { useRequiredRouteParams } from '@/navigation/useRouteParams';
import { randomUUID } from '@/platform/device/random';
import type { Frame } from '@/platform/photos/photoFiles';
import { usePhotoEdit } from './usePhotoEdit';
import { usePhotoSelection } from './usePhotoSelection';

interface CoverPhotoEditParams {
  photo: DraftPhoto;
  edits?: CoverPhotoEdits;
}

const MARGIN = 20;

export function PostFlowCoverPhotoEdit() {
  const params = useRequiredRouteParams<CoverPhotoEditParams>('photo');
  return params && <CoverPhotoEdit {...params} />;
}

/** Chooses the square by which buyers see the cover in a feed. */
function CoverPhotoEdit({ photo, edits }: CoverPhotoEditParams) {
  const closeScreen = useCloseScreen();
  const edit = usePhotoEdit(photo);
  const { current } = edit;
  const { width: windowWidth, height: windowHeight } = useWindowDimensions();
  const side = Math.min(windowWidth, windowHeight * 0.6) - 2 * MARGIN;
  const log = (element: string) =>
    LDPostFlowAnalyticsStep1.trackPhotoEdit(element, AnalyticsActionType.Click, photo.uri, photo.uuid);
  const cancel = () => {
    log(PostFlowElement.Cancel);
    closeScreen();
  };
  return (
    <CropStage
      // A turned photo is cropped anew.
      key={current.uri}
      photo={current}
      edits={edits?.uri === current.uri ? edits : undefined}
      side={side}
      edit={edit}
      onCancel={cancel}
      onDone={() => log(PostFlowElement.Done)}
      onSaved={() => closeScreen()}
    />
  );
}

interface CropStageProps {
  photo: DraftPhoto;
  edits?: CoverPhotoEdits;
  side: number;
  edit: ReturnType<typeof usePhotoEdit>;
  onCancel: () => void;
  onDone: () => void;
  onSaved: () => void;
}

function CropStage({ photo, edits, side, edit, onCancel, onDone, onSaved }: CropStageProps) {
  const { draft, updateDraft } = useListingDraft();
  const { directoryPath } = usePhotoSelection();

  const { run: save } = useAction(async (frame: Frame, { scale, x, y }: Placement) => {
    onDone();
    const crop = await LDCameraRoll.cropPhoto({ uri: photo.uri, directoryPath, ...frame });
    const isSameFile = photo.uri === draft.coverPhotoOriginal?.uri;
    updateDraft({
      coverPhotoSquare: { ...crop, id: randomUUID(), isStored: true },
      coverPhotoOriginal: {
        ...draft.coverPhotoOriginal,
        ...photo,
        uuid: isSameFile ? draft.coverPhotoOriginal?.uuid : undefined,
        isStored: true,
      },
      coverPhotoEdits: { rotation: 0, scale, offset: { x, y }, uri: photo.uri },
    });
    onSaved();
  });

  return (
    <PhotoFraming
      screenName="PostFlowCoverPhotoEdit"
      photo={{ uri: photo.uri, width: photo.width || side, height: photo.height || side }}
      window={{ width: side, height: side }}
      initialPlacement={edits && { scale: edits.scale, ...edits.offset }}
      onCancel={onCancel}
      onReset={edit.isChanged ? edit.reset : undefined}
      onRotate={edit.rotate}
      onDone={save}
    />
  );
}
