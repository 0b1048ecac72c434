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
 * Gives what puts photos of this device where the server finds them. It answers the ids that later requests name them
 * by, in the same order, and rejects unless all have arrived. Another try gets new places: one can be used once only.
 */
export function useUploadPhotoFiles() {
  const [reserve] = useGeneratePhotoUuidsMutation();

  return async function uploadPhotoFiles(uris: readonly string[]): Promise<string[]> {
    const { data } = await reserve({ variables: { numberOfPhotos: uris.length } });
    const slots = data.generateS3PhotoUuids;
    if (slots.length < uris.length) throw new Error('There was no place for every photo');
    return Promise.all(
      slots.slice(0, uris.length).map(async ({ location, uuid }, index) => {
        await upload(uris[index] ?? '', location);
        return uuid;
      }),
    );
  };
}
