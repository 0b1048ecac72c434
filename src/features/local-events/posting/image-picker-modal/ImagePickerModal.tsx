import { Portal } from '@gorhom/portal';
import { useNavigation } from '@react-navigation/native';
import { type Ref, useImperativeHandle, useState } from 'react';
import { StyleSheet } from 'react-native';
import { PermissionHelper } from '@/domain/permissions/PermissionHelper';
import type { CameraRollPhoto } from '@/domain/photos/useCameraRoll';
import { Box } from '@/kit/core/Box';
import { useCloseOnBackKey } from '@/kit/core/hooks/useCloseOnBackKey';
import { useCoverScreen } from '@/kit/core/sheet/ScreenBelowSheets';
import { useScreen } from '@/kit/native/LDScreenProvider';
import { CheckResult, LDPermission } from '@/platform/permissions/permissions';
import { Camera } from './Camera';
import { Gallery } from './Gallery';
import { ImagePickerModalContext, type ImagePickerModalState } from './ImagePickerModalContext';
import { Preview } from './Preview';

export interface ImagePickerModalHandle {
  /** Opens the picker, and asks for the phone's photos first. People who refuse can still take one. */
  open: () => Promise<void>;
  close: () => void;
  /** Open picker: false once people have left, also while their photo is taken over. */
  isOpen: boolean;
}

export interface ImagePickerModalProps extends Omit<ImagePickerModalState, 'onCancel' | 'onPreview'> {
  /** Portal host beside the screen, by name; a `ScreenBelowSheets` of its own holds it. */
  portal: string;
  /** Directory for photos that are taken here. Those of the library are the owner's to copy. */
  directoryPath: string;
  testId?: string;
  ref?: Ref<ImagePickerModalHandle>;
}

type View = 'Gallery' | 'Camera';

/** Takes photos, or chooses them from the phone's library, without leaving the screen. */
export function ImagePickerModal({
  portal,
  directoryPath,
  testId,
  ref,
  ...selection
}: ImagePickerModalProps) {
  const navigation = useNavigation();
  const { screenName } = useScreen();
  const [view, setView] = useState<View>();
  const [preview, setPreview] = useState<CameraRollPhoto>();

  const close = () => setView(undefined);
  async function open() {
    const access = await PermissionHelper.checkAndRequestPermission(LDPermission.PhotoGallery, screenName);
    setView(access === CheckResult.DENIED ? 'Camera' : 'Gallery');
  }
  useImperativeHandle(ref, () => ({ open, close, isOpen: view !== undefined }));
  useCoverScreen(view !== undefined);
  useCloseOnBackKey(
    view !== undefined,
    () => (preview ? setPreview(undefined) : close()),
    () => !navigation.isFocused(),
  );

  if (!view) return null;
  return (
    <Portal hostName={portal}>
      <ImagePickerModalContext value={{ ...selection, onCancel: close, onPreview: setPreview }}>
        <Box accessibilityViewIsModal cx={StyleSheet.absoluteFill} testId={testId}>
          {view === 'Gallery' ? (
            <Gallery onCameraPress={() => setView('Camera')} />
          ) : (
            <Camera directoryPath={directoryPath} onGalleryPress={open} />
          )}
          {preview && (
            <Box cx={StyleSheet.absoluteFill}>
              <Preview preview={preview} onCancel={() => setPreview(undefined)} />
            </Box>
          )}
        </Box>
      </ImagePickerModalContext>
    </Portal>
  );
}
