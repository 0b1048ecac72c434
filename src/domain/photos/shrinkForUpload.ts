import { createQueue } from '@/platform/createQueue';
import { photoFiles } from '@/platform/photos/photoFiles';

const UPLOADS = 'uploads';

/** Photos are shrunk one by one: several large ones at once would fill the phone's memory. */
const inTurn = createQueue();

/** Shrunk photo, a file worth sending; `discard` it afterwards. The app's own copies are small already. */
export async function shrinkForUpload(uri: string) {
  const original = { uri, discard: () => undefined };
  if (photoFiles.isCopy(uri)) return original;
  try {
    const copy = await inTurn(() => photoFiles.copy(uri, UPLOADS));
    return { uri: copy.uri, discard: () => void photoFiles.remove(copy.uri).catch(() => undefined) };
  } catch {
    // Unreadable photos are sent as they are: the server may know a kind of picture that this phone doesn't.
    return original;
  }
}
