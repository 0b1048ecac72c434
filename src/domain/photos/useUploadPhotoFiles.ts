import { useGeneratePhotoUuidsMutation } from '@/graphql/generated/photos';
import { NativeLDPhotoUpload } from '@/platform/photoUpload';

const LONGEST_UPLOAD = 120_000;

async function upload(filePath: string, s3PreSignedUrl: string) {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const tooLate = new Promise<never>((_, reject) => {
    timer = setTimeout(() => reject(new Error('The photo took too long')), LONGEST_UPLOAD);
  });
  try {
    await Promise.race([NativeLDPhotoUpload.upload({ s3PreSignedUrl, filePath }), tooLate]);
  } finally {
    clearTimeout(timer);
  }
}

/**
 * Gives what puts photos of this device where the server finds them. Each answers the id by which later requests name
 * it, or fails for itself. Another try gets a new place: one can be used once only.
 */
export function useStartPhotoUploads() {
  const [reserve] = useGeneratePhotoUuidsMutation();

  return function startPhotoUploads(uris: readonly string[]): Promise<string>[] {
    const places = reserve({ variables: { numberOfPhotos: uris.length } });
    return uris.map(async (uri, index) => {
      const { data } = await places;
      const place = data.generateS3PhotoUuids[index];
      if (!place) throw new Error('There was no place for every photo');
      await upload(uri, place.location);
      return place.uuid;
    });
  };
}

/** For photos that are of use only together: the ids in their order, or a failure. */
export function useUploadPhotoFiles() {
  const startPhotoUploads = useStartPhotoUploads();
  return (uris: readonly string[]): Promise<string[]> => Promise.all(startPhotoUploads(uris));
}
