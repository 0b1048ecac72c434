import { launchImageLibraryAsync, UIImagePickerPreferredAssetRepresentationMode } from 'expo-image-picker';

/** Lets the person pick a photo from his library and answers its address, or nothing when he thinks better of it. */
export async function pickPhoto(): Promise<string | undefined> {
  const { assets } = await launchImageLibraryAsync({
    mediaTypes: 'images',
    // Not everybody can see what an iPhone stores.
    preferredAssetRepresentationMode: UIImagePickerPreferredAssetRepresentationMode.Compatible,
  });
  return assets?.[0]?.uri;
}
