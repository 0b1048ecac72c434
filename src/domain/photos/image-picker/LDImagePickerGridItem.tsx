import { useIntl } from 'react-intl';
import { LDImagePickerAnalyticsController } from '@/analytics/LDImagePickerAnalyticsController';
import { Box } from '@/kit/core/Box';
import { ButtonBase } from '@/kit/core/ButtonBase';
import { Image } from '@/kit/core/Image';
import { BAR_TEXT_GROWTH } from '@/kit/core/screen/barTextGrowth';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { LDText } from '@/kit/native/LDText';
import type { LibraryPhoto } from '@/platform/photos/photoLibrary';
import { photoMessage } from './imagePicker.messages';

interface Props {
  photoImage: LibraryPhoto;
  /** Index of the cell; the one that takes a photo is 0. */
  photoIndex: number;
  selectedPhotos: readonly { id: string }[];
  onItemPress: (photo: LibraryPhoto) => void;
  baseTestID: string;
}

/** A photo of the phone. A chosen one shows its place in the choice. */
export function LDImagePickerGridItem({
  photoImage,
  photoIndex,
  selectedPhotos,
  onItemPress,
  baseTestID,
}: Props) {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const place = selectedPhotos.findIndex(({ id }) => id === photoImage.id) + 1;
  const isSelected = place > 0;

  return (
    <ButtonBase
      aria-label={formatMessage(photoMessage, { number: photoIndex })}
      aria-pressed={isSelected}
      cx={styles.cell}
      onClick={() => {
        LDImagePickerAnalyticsController.trackCellEvent({ photoIndex, isSelecting: isSelected });
        onItemPress(photoImage);
      }}
      testId={`${baseTestID}.item.${photoIndex}`}
    >
      <Image src={photoImage.uri} ratio={1} resizeMode="cover" cx={styles.photo} />
      {isSelected && (
        <Box cx={styles.frame}>
          <Box cx={styles.badge}>
            <LDText textType="secondaryBody2" color="alwaysLight" maxFontSizeMultiplier={BAR_TEXT_GROWTH}>
              {place}
            </LDText>
          </Box>
        </Box>
      )}
    </ButtonBase>
  );
}

const useStyles = makeStyles(({ palette, spacing }) => ({
  cell: { flex: 1 },
  photo: { width: '100%', height: '100%' },
  frame: {
    position: 'absolute',
    inset: 0,
    alignItems: 'flex-end',
    borderWidth: 2,
    borderColor: palette.primary.main,
  },
  badge: {
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: spacing(3),
    height: spacing(3),
    margin: spacing(0.5),
    borderRadius: spacing(1.5),
    backgroundColor: palette.primary.main,
  },
}));
