import type { NamedColor } from '@/kit/core/theme/namedColors';

/** How the button that turns to the other camera looks. */
export const getCameraToggleProps = (isBackCamera: boolean): { flipCameraIconColor: NamedColor } => ({
  flipCameraIconColor: isBackCamera ? 'alwaysLight' : 'rorazodOruraPressed',
});
