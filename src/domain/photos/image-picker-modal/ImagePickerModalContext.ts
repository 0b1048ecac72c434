import { createContext, use } from 'react';
import type { CameraRollPhoto } from '../useCameraRoll';

/** What the views of the picker share. They keep no photo: its owner does. */
export interface ImagePickerModalState {
  /** In the order of their choice. */
  selectedPhotos: readonly CameraRollPhoto[];
  /** The most photos; the choice of a single one is complete at once. */
  limit: number;
  /** While the owner takes the photos over. */
  loading: boolean;
  onSelectPhoto: (photo: CameraRollPhoto) => void;
  /** The photo is given where its choice has completed the selection. */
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
