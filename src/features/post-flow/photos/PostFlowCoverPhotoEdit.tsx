import { useState } from 'react';
import { useIntl } from 'react-intl';
import { useWindowDimensions } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated from 'react-native-reanimated';
import { LDPostFlowAnalyticsStep1 } from '@/analytics/post-flow/LDPostFlowAnalyticsStep1';
import { PostFlowElement } from '@/analytics/post-flow/postFlowNames';
import { AnalyticsActionType } from '@/analytics/uiEvent';
import { LDCameraRoll } from '@/domain/photos/LDCameraRoll';
import type { CoverPhotoEdits, DraftPhoto } from '@/domain/selling/draft/ListingDraft';
import { useListingDraft } from '@/domain/selling/draft/ListingDraftContext';
import { Box } from '@/kit/core/Box';
import { useSingleAction } from '@/kit/core/hooks/useSingleAction';
import { IconButton } from '@/kit/core/IconButton';
import { Image } from '@/kit/core/Image';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { Cropper } from '@/kit/native/Cropper';
import { cropOf } from '@/kit/native/cropping';
import { LDText } from '@/kit/native/LDText';
import { useCropping } from '@/kit/native/useCropping';
import { LDCommonNavs } from '@/navigation/LDCommonNavs';
import { useCloseScreen } from '@/navigation/useCloseScreen';
import { useRequiredRouteParams } from '@/navigation/useRouteParams';
import { randomUUID } from '@/platform/random';
import { PhotoEditFrame } from './PhotoEditFrame';
import { photoEditMessages as messages } from './photoEdit.messages';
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
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const { draft, asyncUpdateDraft } = useListingDraft();
  const { directoryPath } = usePhotoSelection();
  const [size] = useState({ width: photo.width || side, height: photo.height || side });
  const cropping = useCropping(
    size,
    side,
    edits && { scale: edits.scale, x: edits.offset.x, y: edits.offset.y },
  );

  const { run: save } = useSingleAction(async () => {
    onDone();
    const placement = cropping.getPlacement();
    try {
      const crop = await LDCameraRoll.cropPhoto({
        uri: photo.uri,
        directoryPath,
        ...cropOf(placement, size, side),
      });
      const isSameFile = photo.uri === draft.coverPhotoOriginal?.uri;
      asyncUpdateDraft({
        coverPhotoSquare: { ...crop, id: randomUUID(), isStored: true },
        coverPhotoOriginal: {
          ...draft.coverPhotoOriginal,
          ...photo,
          uuid: isSameFile ? draft.coverPhotoOriginal?.uuid : undefined,
          isStored: true,
        },
        coverPhotoEdits: {
          rotation: 0,
          scale: placement.scale,
          offset: { x: placement.x, y: placement.y },
          uri: photo.uri,
        },
      });
      onSaved();
    } catch (error) {
      LDCommonNavs.presentError({ error });
    }
  });

  const zoomButton = (label: string, sign: string, zoom: () => void) => (
    <IconButton aria-label={label} onClick={zoom}>
      <LDText textType="headline2" color="alwaysLight">
        {sign}
      </LDText>
    </IconButton>
  );
  return (
    <PhotoEditFrame
      screenName="PostFlowCoverPhotoEdit"
      onCancel={onCancel}
      onReset={() => {
        cropping.reset();
        if (edit.isChanged) edit.reset();
      }}
      onRotate={edit.rotate}
      onDone={save}
      controls={
        <>
          {zoomButton(formatMessage(messages.zoomOut), '−', cropping.zoomOut)}
          {zoomButton(formatMessage(messages.zoomIn), '+', cropping.zoomIn)}
        </>
      }
    >
      <GestureDetector gesture={cropping.gesture} touchAction="none">
        <Box cx={styles.stage} collapsable={false}>
          <Animated.View style={[cropping.covering, cropping.transform]}>
            <Image src={photo.uri} alt={formatMessage(messages.photo)} cx={styles.photo} />
          </Animated.View>
          <Cropper side={side} />
        </Box>
      </GestureDetector>
    </PhotoEditFrame>
  );
}

const useStyles = makeStyles(() => ({
  stage: { flex: 1, alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
  photo: { width: '100%', height: '100%', backgroundColor: 'transparent' },
}));
