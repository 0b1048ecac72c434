import { createContext, use } from 'react';
import type { CameraRollPhoto } from '@/domain/photos/useCameraRoll';

/** Picker state that its views share. They keep no photo: the picker's owner does. */
export interface ImagePickerModalState {
  /** Selected photos, in the order of their choice. */
  selectedPhotos: readonly CameraRollPhoto[];
  /** Limit of photos; the choice of a single one is complete at once. */
  limit: number;
  /** True while the owner takes the photos over. */
  loading: boolean;
  onSelectPhoto: (photo: CameraRollPhoto) => void;
  /** Completes the selection; the photo is given where its choice has done so. */
  onComplete: (photo?: CameraRollPhoto) => void;
  onCancel: () => void;
  /** Shows a chosen photo as large as the screen. */
  onPreview: (photo: CameraRollPhoto) => void;
}

export const ImagePickerModalContext = createContext<ImagePickerModalState | null>(null);

export function useImagePickerModalContext(): ImagePickerModalState {
  const state = use(ImagePickerModalContext);
  if (!state) throw new Error('useImagePickerModalContext needs an ImagePickerModal above it');
  return state;
}
