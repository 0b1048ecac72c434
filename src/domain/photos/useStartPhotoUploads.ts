import { toClientError } from '@/data/errors/toClientError';
import { useGeneratePhotoUuidsMutation } from '@/graphql/generated/photos';
import { withinTime } from '@/platform/withinTime';
import { connectionReturns } from './connectionReturns';
import { LDSinglePhotoUploader, type SinglePhotoUploader } from './LDSinglePhotoUploader';
import { shrinkForUpload } from './shrinkForUpload';

/** iPhones never give up an upload by themselves: without a connection they wait for days. */
export const LONGEST_UPLOAD = 120_000;
const MOST_TRIES = 3;

/** Upload place: where a photo goes, and the id by which later requests name it. */
interface Place {
  location: string;
  uuid: string;
}

/** Slow uploads aren't tried again: nobody waits that long twice. */
class UploadTooSlow extends Error {
  override readonly name = 'UploadTooSlow';
}

/** Refused uploads aren't tried again: the server has answered, and would answer the same. */
export const isRefusal = (error: unknown) => Boolean(toClientError(error)?.graphQLErrors.length);

/**
 * Gives what puts photos of this device where the server finds them. Each answers its id or fails for itself, after
 * it was tried again. A place can be used once only, so another try gets a new one.
 */
export function useStartPhotoUploads(uploader: SinglePhotoUploader = LDSinglePhotoUploader) {
  const [reserve] = useGeneratePhotoUuidsMutation();

  async function reservePlaces(numberOfPhotos: number): Promise<readonly Place[]> {
    const { data } = await reserve({ variables: { numberOfPhotos } });
    return data.generateS3PhotoUuids;
  }

  async function send(uri: string, place: Promise<Place | undefined>, tries = 1): Promise<string> {
    try {
      const reserved = await place;
      if (!reserved) throw new Error('There was no place for every photo');
      await withinTime(
        uploader(reserved.location, uri, reserved.uuid),
        LONGEST_UPLOAD,
        new UploadTooSlow('The photo took too long'),
      );
      return reserved.uuid;
    } catch (error) {
      const isFinal = tries === MOST_TRIES || isRefusal(error) || error instanceof UploadTooSlow;
      if (isFinal || !(await connectionReturns())) throw error;
      const another = reservePlaces(1).then(([first]) => first);
      return send(uri, another, tries + 1);
    }
  }

  return function startPhotoUploads(uris: readonly string[]): Promise<string>[] {
    if (uris.length === 0) return [];
    const places = reservePlaces(uris.length);
    return uris.map(async (uri, index) => {
      const place = places.then((all) => all[index]);
      // Failed places aren't left unhandled: each is awaited once its file is ready.
      place.catch(() => undefined);
      const file = await shrinkForUpload(uri);
      return send(file.uri, place).finally(file.discard);
    });
  };
}
