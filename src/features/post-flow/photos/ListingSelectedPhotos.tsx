import { useState } from 'react';
import { useIntl } from 'react-intl';
import { LDPostFlowAnalyticsStep1 } from '@/analytics/post-flow/LDPostFlowAnalyticsStep1';
import { PostFlowElement, PostFlowStepOneElement } from '@/analytics/post-flow/postFlowNames';
import { AnalyticsActionType, AnalyticsElementType } from '@/analytics/uiEvent';
import { useLogOnce } from '@/analytics/useLogOnce';
import type { DraftPhoto } from '@/domain/selling/draft/ListingDraft';
import { useActionSheet } from '@/frame/useActionSheet';
import { ButtonBase } from '@/kit/core/ButtonBase';
import { LDDraggableList } from '@/kit/native/LDDraggableList';
import { LDRemoteImage } from '@/kit/native/LDRemoteImage';
import { photoMessages as messages, photoMessage } from './photos.messages';
import { useEditPhoto } from './useEditPhoto';
import { usePhotoSelection } from './usePhotoSelection';

const { Button, Image } = AnalyticsElementType;
const { Edit: EditPhoto, CoverPhoto, Delete } = PostFlowStepOneElement;
const { Cancel, Edit } = PostFlowElement;
const {
  trackPhotosAfterSelectionClickEvent: logClick,
  trackPhotosAfterSelectionEvent: logEvent,
  trackPhotosAfterSelectionShowEvent: logShown,
} = LDPostFlowAnalyticsStep1;

const SIZE = 64;

interface ListingSelectedPhotosProps {
  /** Chosen photos without the cover. */
  selectedPhotos: readonly DraftPhoto[];
  baseTestID: string;
}

const contentOf = (photos: readonly DraftPhoto[]) =>
  photos
    .map(({ id, uri }) => `${id} ${uri.split('/').at(-1)}`)
    .sort()
    .join();

/** The order on show, which is there before the draft has it. Other photos begin with the draft's. */
function useOrder(photos: readonly DraftPhoto[]) {
  const content = contentOf(photos);
  const [order, setOrder] = useState({ content, photos });
  return {
    ordered: order.content === content ? order.photos : photos,
    setOrdered: (next: readonly DraftPhoto[]) => setOrder({ content, photos: next }),
  };
}

export function ListingSelectedPhotos({ selectedPhotos, baseTestID }: ListingSelectedPhotosProps) {
  const { formatMessage } = useIntl();
  const { setSelectedPhotos, setPhotoAsCoverPhoto, removePhoto } = usePhotoSelection();
  const { ordered, setOrdered } = useOrder(selectedPhotos);
  const editPhoto = useEditPhoto();
  const actionSheet = useActionSheet();
  useLogOnce(() => {
    logShown(Image, Edit);
    for (const element of [CoverPhoto, Delete, Cancel]) logShown(Button, element);
  });

  const choices = [
    { title: messages.edit, element: EditPhoto, run: editPhoto },
    { title: messages.setAsCover, element: CoverPhoto, run: setPhotoAsCoverPhoto },
    { title: messages.remove, element: Delete, run: ({ id }: DraftPhoto) => removePhoto(id) },
    { title: messages.cancel, element: Cancel, run: async () => {} },
  ];
  const openMenu = (photo: DraftPhoto, index: number) => {
    logShown(Button, `Photo${index}`);
    actionSheet.show(
      {
        options: choices.map(({ title }) => formatMessage(title)),
        destructiveButtonIndex: 2,
        cancelButtonIndex: 3,
      },
      (chosen) => {
        const choice = choices[chosen];
        if (!choice) return;
        logClick(Button, choice.element, photo.uri, photo.uuid);
        void choice.run(photo);
      },
    );
  };
  const reorder = (photos: DraftPhoto[], from: number) => {
    setOrdered(photos);
    setSelectedPhotos({ photos });
    logEvent(Button, `Photo${from}`, AnalyticsActionType.Reorder);
  };

  return (
    <LDDraggableList
      items={ordered}
      keyOf={({ uri }) => uri}
      height={SIZE}
      onReorder={reorder}
      testID={`${baseTestID}.photo-selection`}
      renderItem={(photo, index) => (
        <ButtonBase
          // The cover is the first.
          aria-label={formatMessage(photoMessage, { place: index + 2 })}
          onClick={() => openMenu(photo, index)}
          testId={`${baseTestID}.photo-selection.photo.${index}`}
        >
          <LDRemoteImage source={{ uri: photo.uri }} width={SIZE} height={SIZE} borderRadius={4} />
        </ButtonBase>
      )}
    />
  );
}
