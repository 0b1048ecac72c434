import { useWindowDimensions } from 'react-native';
import { Box } from '@/kit/core/Box';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { LDDraggableList } from '@/kit/native/LDDraggableList';
import { LDNavigation } from '@/navigation/LDNavigation';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import type { CameraPhoto } from './CameraPhoto';
import { PreviewListItem } from './PreviewListItem';
import { emptyTiles, measureTiles, PreviewItemType } from './previewTiles';

export interface PreviewListProps {
  /** The photos; the first is the cover. */
  images: readonly CameraPhoto[];
  /** Hears of every change that has no handler of its own. */
  onChange?: (images: CameraPhoto[]) => void;
  limit?: number;
  initialDisplayCount?: number;
  enableActivePlaceholderHighlight?: boolean;
  /** Horizontal padding: false lets the row begin where the text above it does. */
  autoCalculateHorizontalPadding?: boolean;
  onDelete?: (image: CameraPhoto) => void;
  onSetCoverPhoto?: (image: CameraPhoto) => void;
  /** Called at the end of a drag, before the change. */
  onDragEnd?: (images: readonly CameraPhoto[], from: number) => void;
  onPreviewPress?: (image: CameraPhoto) => void;
}

/** Photo row of a new listing: its photos can be dragged, and there is room for more. */
export function PreviewList({
  images,
  onChange,
  limit,
  initialDisplayCount = 5,
  enableActivePlaceholderHighlight = true,
  autoCalculateHorizontalPadding = true,
  onDelete,
  onSetCoverPhoto,
  onDragEnd,
  onPreviewPress,
}: PreviewListProps) {
  const styles = useStyles();
  const { side, gap, inset } = measureTiles(useWindowDimensions().width);
  const without = (image: CameraPhoto) => images.filter((other) => other !== image);
  const remove = onDelete ?? ((image) => onChange?.(without(image)));
  const setCover = onSetCoverPhoto ?? ((image) => onChange?.([image, ...without(image)]));

  function preview(image: CameraPhoto) {
    onPreviewPress?.(image);
    LDNavigation.navigateToRoute(LDNavigableRoute.PhotoPreview, { photoUri: image.full.path });
  }

  const places = emptyTiles({
    photos: images.length,
    limit,
    displayCount: initialDisplayCount,
    isNextHighlighted: enableActivePlaceholderHighlight,
  });
  return (
    <LDDraggableList
      items={images}
      keyOf={({ square }) => square.id}
      height={side}
      gap={gap}
      inset={autoCalculateHorizontalPadding ? inset : 0}
      after={places.map(({ id, type }) => (
        <Box
          key={id}
          cx={[
            styles.place,
            type === PreviewItemType.ActivePlaceholder && styles.next,
            { width: side, height: side },
          ]}
        />
      ))}
      onReorder={(reordered, from) => {
        onDragEnd?.(reordered, from);
        onChange?.(reordered);
      }}
      renderItem={(image, index) => (
        <PreviewListItem
          photo={image.square}
          side={side}
          onSetCover={index > 0 ? () => setCover(image) : undefined}
          onPreview={() => preview(image)}
          onDelete={() => remove(image)}
        />
      )}
    />
  );
}

const useStyles = makeStyles(({ palette }) => ({
  place: { borderWidth: 2, borderStyle: 'dashed', borderRadius: 4, borderColor: '#ABABAB' },
  next: { borderColor: palette.primary.main, backgroundColor: '#323232' },
}));
