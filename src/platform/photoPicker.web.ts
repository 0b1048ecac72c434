import { chooseFile } from './fileChooser';

export const pickPhoto = async (): Promise<string | undefined> =>
  (await chooseFile(['image/jpeg', 'image/png', 'image/webp']))?.uri;
