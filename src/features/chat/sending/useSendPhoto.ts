import { useAction } from '@/frame/useAction';
import { pickPhotos } from '@/platform/photos/photoPicker';
import { keepPhoto } from './keepPhoto';
import { usePostMessageWithPhoto } from './usePostMessageWithPhoto';

/** Lets the user pick a photo and sends it. The next one can be picked while it is on its way. */
export function useSendPhoto() {
  const postMessageWithPhoto = usePostMessageWithPhoto();
  return useAction(async () => {
    const [picked] = await pickPhotos();
    if (picked) postMessageWithPhoto(await keepPhoto(picked));
  }).run;
}
