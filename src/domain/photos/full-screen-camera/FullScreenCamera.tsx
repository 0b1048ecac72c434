import type { ReactNode } from 'react';
import { useLogOnce } from '@/analytics/useLogOnce';
import { useAction } from '@/frame/useAction';
import { Box } from '@/kit/core/Box';
import type { Cx } from '@/kit/core/theme/cx';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { CameraHeader, type CameraHeaderProps } from './CameraHeader';
import { CameraPermission } from './CameraPermission';
import type { CameraPhoto } from './CameraPhoto';
import { FullScreenCameraFooter } from './FullScreenCameraFooter';
import { LiveCamera } from './LiveCamera';
import type { PreviewListProps } from './PreviewList';
import { useCamera } from './useCamera';
import { useCameraPermission } from './useCameraPermission';
import { usePickFromLibrary } from './usePickFromLibrary';

export interface FullScreenCameraProps
  extends Pick<PreviewListProps, 'onDelete' | 'onDragEnd' | 'onPreviewPress'> {
  enableOverlay?: boolean;
  /** Several photos: shows those taken so far, and "Clear all". */
  enableMultiPhotoSelection?: boolean;
  /** No photo library: the camera alone is offered. */
  disableCameraRoll?: boolean;
  /** Blocked photo library: a press on it is only reported. */
  blockCameraRoll?: boolean;
  /** The most photos; 0 for any number. */
  limit?: number;
  /** Photos taken so far, all of them: the caller keeps them. */
  thumbnails?: readonly CameraPhoto[];
  footerComponent?: ReactNode;
  HeaderProps?: CameraHeaderProps;
  /** Hears one photo after a shot, one or more from the library. */
  onSelectImage: (photos: CameraPhoto[]) => void;
  onPhotoTaken?: (photo: CameraPhoto) => void;
  onCameraRollPhotoSelected?: (photos: CameraPhoto[]) => void;
  onCameraRollOpen?: () => void;
  onCameraRollPermissionRequest?: (isGranted: boolean) => void;
  onCameraPermissionRequest?: (isGranted: boolean) => void;
  onCameraAccessShown?: () => void;
  onEnableCameraAccessPressed?: () => void;
  onClearAll?: () => void;
  onSetCoverImage?: PreviewListProps['onSetCoverPhoto'];
  onSort?: PreviewListProps['onChange'];
  cx?: Cx;
  testId?: string;
}

const MOST_AT_ONCE = 50;

/** Camera on the full screen: takes photos or picks them from the phone. It keeps none itself. */
export function FullScreenCamera({
  enableOverlay = true,
  enableMultiPhotoSelection = false,
  disableCameraRoll = false,
  blockCameraRoll = false,
  limit = 1,
  thumbnails = [],
  footerComponent,
  HeaderProps,
  onSelectImage,
  onPhotoTaken,
  onCameraRollPhotoSelected,
  onCameraRollOpen,
  onCameraRollPermissionRequest,
  onCameraPermissionRequest,
  onCameraAccessShown,
  onEnableCameraAccessPressed,
  onClearAll,
  onSetCoverImage,
  onSort,
  cx,
  testId = 'Camera',
  ...listProps
}: FullScreenCameraProps) {
  const styles = useStyles();
  const hasPermission = useCameraPermission(onCameraPermissionRequest);
  const { overlayProps, ...camera } = useCamera();
  const pickFromLibrary = usePickFromLibrary();
  useLogOnce(() => onCameraAccessShown?.(), hasPermission === false);

  async function takePhoto() {
    const photo = await camera.takePhoto();
    if (!photo) return;
    onPhotoTaken?.(photo);
    onSelectImage([photo]);
  }

  const { run: addFromLibrary } = useAction(async () => {
    const picked = await pickFromLibrary(
      limit ? limit - thumbnails.length : MOST_AT_ONCE,
      onCameraRollPermissionRequest,
    );
    if (!picked?.length) return;
    const photos = await camera.selectPhoto(picked);
    onCameraRollPhotoSelected?.(photos);
    onSelectImage(photos);
  });
  function openCameraRoll() {
    if (!blockCameraRoll) void addFromLibrary();
    onCameraRollOpen?.();
  }

  return (
    <Box cx={[styles.root, cx]} testId={testId}>
      {hasPermission && (
        <LiveCamera
          picture={camera.picture}
          size={overlayProps}
          overlay={enableOverlay ? overlayProps : undefined}
          onLayout={camera.onCameraLayout}
        />
      )}
      <CameraHeader {...HeaderProps} onLayout={camera.onHeaderLayout} />
      {hasPermission === false ? (
        <CameraPermission onClick={onEnableCameraAccessPressed} />
      ) : (
        <Box cx={styles.view} />
      )}
      <FullScreenCameraFooter
        {...listProps}
        thumbnails={thumbnails}
        limit={limit}
        enableMultiPhotoSelection={enableMultiPhotoSelection}
        isCameraReady={Boolean(hasPermission) && camera.isCameraInitialized}
        isPhotoBeingTaken={camera.isPhotoBeingTaken}
        onTakePhoto={takePhoto}
        onOpenCameraRoll={disableCameraRoll ? undefined : openCameraRoll}
        onClearAll={onClearAll}
        onChange={onSort}
        onSetCoverPhoto={onSetCoverImage}
        onLayout={camera.onFooterLayout}
        onButtonsLayout={camera.onButtonsLayout}
      >
        {footerComponent}
      </FullScreenCameraFooter>
    </Box>
  );
}

const useStyles = makeStyles(() => ({
  root: { flex: 1, backgroundColor: '#000000' },
  /** Touches go through this view to the camera. */
  view: { flex: 1, pointerEvents: 'none' },
}));
