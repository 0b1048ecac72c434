import { ActionSheetIOS } from 'react-native';
import type { ActionSheetOptions } from './useActionSheet';

/** The phone's own sheet. */
export const useActionSheet = () => ({
  show: ({ icons: _, ...options }: ActionSheetOptions, callback: (index: number) => void) =>
    ActionSheetIOS.showActionSheetWithOptions(options, callback),
});
