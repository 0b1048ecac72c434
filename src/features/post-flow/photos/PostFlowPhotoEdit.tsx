import { useIntl } from 'react-intl';
import { LDPostFlowAnalyticsStep1 } from '@/analytics/post-flow/LDPostFlowAnalyticsStep1';
import { PostFlowElement } from '@/analytics/post-flow/postFlowNames';
import { AnalyticsActionType } from '@/analytics/uiEvent';
import { useLogOnce } from '@/analytics/useLogOnce';
import { PhotoEditFrame } from '@/domain/photos/edit/PhotoEditFrame';
import { photoEditMessages as messages } from '@/domain/photos/edit/photoEdit.messages';
import type { DraftPhoto } from '@/domain/selling/draft/ListingDraft';
import { Image } from '@/kit/core/Image';
import { useCloseScreen } from '@/navigation/useCloseScreen';
import { useRequiredRouteParams } from '@/navigation/useRouteParams';
import { usePhotoEdit } from './usePhotoEdit';
import { usePhotoSelection } from './usePhotoSelection';

const { Cancel, Done } = PostFlowElement;

export function PostFlowPhotoEdit() {
  const params = useRequiredRouteParams<{ photo: DraftPhoto }>('photo');
  return params && <PhotoEdit photo={params.photo} />;
}

function PhotoEdit({ photo }: { photo: DraftPhoto }) {
  const { formatMessage } = useIntl();
  const closeScreen = useCloseScreen();
  const { updatePhoto } = usePhotoSelection();
  const { current, isChanged, isRotating, rotate, reset } = usePhotoEdit(photo);
  const log = (element: string, action: AnalyticsActionType) =>
    LDPostFlowAnalyticsStep1.trackPhotoEdit(element, action, photo.uri, photo.uuid);
  useLogOnce(() => {
    log(Cancel, AnalyticsActionType.Show);
    log(Done, AnalyticsActionType.Show);
  });

  const finish = () => {
    if (isRotating) return;
    log(Done, AnalyticsActionType.Click);
    const { uri, width, height } = current;
    if (isChanged) updatePhoto(photo.id, { uri, width, height, uuid: undefined });
    closeScreen();
  };
  const cancel = () => {
    log(Cancel, AnalyticsActionType.Click);
    closeScreen();
  };
  return (
    <PhotoEditFrame
      screenName="PostFlowPhotoEdit"
      onCancel={cancel}
      onReset={isChanged ? reset : undefined}
      onRotate={rotate}
      onDone={finish}
    >
      <Image
        src={current.uri}
        alt={formatMessage(messages.photo)}
        resizeMode="contain"
        cx={{ flex: 1, backgroundColor: 'transparent' }}
      />
    </PhotoEditFrame>
  );
}
