import { useIntl } from 'react-intl';
import { useUploadPhotoFiles } from '@/domain/photos/useUploadPhotoFiles';
import { useActionSheet } from '@/frame/useActionSheet';
import { commonActions } from '@/kit/core/dialog/commonActions.messages';
import { useSingleAction } from '@/kit/core/hooks/useSingleAction';
import { useSetStatusModal } from '@/kit/native/status/useSetStatusModal';
import { LDCommonNavs } from '@/navigation/LDCommonNavs';
import { pickPhoto } from '@/platform/photoPicker';
import { photoMessages as messages } from './photo.messages';
import { usePostMessageWithPhoto } from './usePostMessageWithPhoto';

/** Lets the user pick a photo and sends it. One that can't be sent needn't be looked for again. */
export function useSendPhoto() {
  const { formatMessage } = useIntl();
  const uploadPhotoFiles = useUploadPhotoFiles();
  const postMessageWithPhoto = usePostMessageWithPhoto();
  const setStatusModal = useSetStatusModal();
  const { show } = useActionSheet();

  async function send(uri: string) {
    const status = setStatusModal(formatMessage(messages.sending));
    try {
      await postMessageWithPhoto(await uploadPhotoFiles([uri]));
    } catch (error) {
      LDCommonNavs.presentError({ error, onDismiss: () => offerAnotherTry(uri) });
    }
    status.resetStatusModal();
  }

  function offerAnotherTry(uri: string) {
    const labels = [commonActions.tryAgain, commonActions.cancel];
    show(
      {
        title: formatMessage(messages.notSent),
        options: labels.map((label) => formatMessage(label)),
        cancelButtonIndex: 1,
      },
      (choice) => {
        if (choice === 0) send(uri);
      },
    );
  }

  return useSingleAction(async () => {
    const uri = await pickPhoto();
    if (uri) await send(uri);
  }).run;
}
