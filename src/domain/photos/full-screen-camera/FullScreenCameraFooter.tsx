import type { ReactNode } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import { Box } from '@/kit/core/Box';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import type { CameraPhoto } from './CameraPhoto';
import { FullScreenCameraFooterActions } from './FullScreenCameraFooterActions';
import { PreviewList, type PreviewListProps } from './PreviewList';

interface FullScreenCameraFooterProps
  extends Pick<
    PreviewListProps,
    'onDelete' | 'onDragEnd' | 'onPreviewPress' | 'onSetCoverPhoto' | 'onChange'
  > {
  thumbnails: readonly CameraPhoto[];
  limit: number;
  enableMultiPhotoSelection: boolean;
  isCameraReady: boolean;
  isPhotoBeingTaken: boolean;
  onTakePhoto: () => void;
  onOpenCameraRoll?: () => void;
  onClearAll?: () => void;
  onLayout: (event: LayoutChangeEvent) => void;
  onButtonsLayout: (event: LayoutChangeEvent) => void;
  children?: ReactNode;
}

export function FullScreenCameraFooter({
  thumbnails,
  limit,
  enableMultiPhotoSelection,
  isCameraReady,
  isPhotoBeingTaken,
  onTakePhoto,
  onOpenCameraRoll,
  onClearAll,
  onLayout,
  onButtonsLayout,
  children,
  ...listProps
}: FullScreenCameraFooterProps) {
  const styles = useStyles();
  const isFull = limit > 0 && thumbnails.length >= limit;
  return (
    <Box onLayout={onLayout} cx={styles.root}>
      <FullScreenCameraFooterActions
        takePhotoEnabled={isCameraReady && !isFull}
        isPhotoBeingTaken={isPhotoBeingTaken}
        isFull={isFull}
        onTakePhoto={onTakePhoto}
        onOpenCameraRoll={onOpenCameraRoll}
        onLayout={onButtonsLayout}
        clearAll={enableMultiPhotoSelection ? { onClick: onClearAll } : undefined}
      />
      {enableMultiPhotoSelection && <PreviewList images={thumbnails} limit={limit} {...listProps} />}
      {children}
    </Box>
  );
}

const useStyles = makeStyles(({ spacing }) => ({ root: { paddingBottom: spacing(3) } }));
