import { launchImageLibraryAsync, UIImagePickerPreferredAssetRepresentationMode } from 'expo-image-picker';

export interface PickedPhoto {
  uri: string;
  width: number;
  height: number;
  type?: string;
  /** In bytes. */
  size?: number;
}

/** Lets the person pick photos from their library, and answers them in the order of their choice; none if they leave. */
export async function pickPhotos(limit = 1): Promise<PickedPhoto[]> {
  const { assets } = await launchImageLibraryAsync({
    mediaTypes: 'images',
    allowsMultipleSelection: limit > 1,
    orderedSelection: true,
    selectionLimit: limit,
    // HEIC photos can't be opened on many devices: ask for JPEG.
    preferredAssetRepresentationMode: UIImagePickerPreferredAssetRepresentationMode.Compatible,
  });
  // The limit is applied here too, as older Androids know none.
  return (assets ?? []).slice(0, limit).map(({ uri, width, height, mimeType, fileSize }) => ({
    uri,
    width,
    height,
    type: mimeType,
    size: fileSize,
  }));
}

export const pickPhoto = async (): Promise<string | undefined> => (await pickPhotos())[0]?.uri;
