import { showSystemSheet } from '@/navigation/showSystemSheet.ios';
import type { ActionSheetOptions } from './useActionSheet';

/** The phone's own sheet. */
export const useActionSheet = () => ({
  show: ({ icons: _, ...options }: ActionSheetOptions, callback: (index: number) => void) =>
    showSystemSheet(options, callback),
});
