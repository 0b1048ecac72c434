import {
  type ImagePickerOptions,
  launchImageLibraryAsync,
  UIImagePickerPreferredAssetRepresentationMode,
} from 'expo-image-picker';

export interface PickedPhoto {
  uri: string;
  width: number;
  height: number;
  type?: string;
  /** In bytes. */
  size?: number;
}

export interface PickerOptions extends Omit<ImagePickerOptions, 'mediaTypes'> {
  mediaType?: keyof typeof mediaTypes;
}

const mediaTypes = { photo: 'images', video: 'videos', mixed: ['images', 'videos'] } satisfies Record<
  string,
  ImagePickerOptions['mediaTypes']
>;

/**
 * Lets the person pick photos from their library, and answers them in the order of their choice; none if they leave.
 * Browsers know no options.
 */
export async function pickPhotos(
  limit = 1,
  { mediaType = 'photo', ...options }: PickerOptions = {},
): Promise<PickedPhoto[]> {
  const { assets } = await launchImageLibraryAsync({
    mediaTypes: mediaTypes[mediaType],
    allowsMultipleSelection: limit > 1,
    orderedSelection: true,
    selectionLimit: limit,
    // HEIC photos can't be opened on many devices: ask for JPEG.
    preferredAssetRepresentationMode: UIImagePickerPreferredAssetRepresentationMode.Compatible,
    ...options,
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
