import { useEffect, useRef } from 'react';
import { useIntl } from 'react-intl';
import type { ScrollViewInstance } from 'react-native';
import type { DraftPhoto } from '@/domain/selling/draft/ListingDraft';
import { Box } from '@/kit/core/Box';
import { ButtonBase } from '@/kit/core/ButtonBase';
import { BAR_TEXT_GROWTH } from '@/kit/core/screen/barTextGrowth';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { LDRemoteImage } from '@/kit/native/LDRemoteImage';
import { LDScrollView } from '@/kit/native/LDScrollView';
import { LDText } from '@/kit/native/LDText';
import type { TextColor } from '@/kit/native/theme/textColors';
import { photoMessages as messages, photoMessage } from './photos.messages';
import { usePhotoSelection } from './usePhotoSelection';

interface ImagePickerSelectedPhotosProps {
  selectedPhotos: readonly DraftPhoto[];
  /** Colour of the text in the empty place: the camera is dark in every theme. */
  textColor?: TextColor;
  baseTestID?: string;
}

const THUMBNAIL = 48;

/** The chosen photos in a row, the newest in view. A press offers to take one out again. */
export function ImagePickerSelectedPhotos({
  selectedPhotos,
  textColor,
  baseTestID = 'image-picker',
}: ImagePickerSelectedPhotosProps) {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const { maxNumberOfPhotos, showDeleteDraftPhotoActionSheet } = usePhotoSelection();
  const testID = `${baseTestID}.selected-thumbnail`;
  const count = selectedPhotos.length;

  const row = useRef<ScrollViewInstance>(null);
  useEffect(() => {
    if (count) row.current?.scrollToEnd();
  }, [count]);

  if (!count) {
    return (
      <Box cx={[styles.row, styles.place]} testId={`${testID}.none`}>
        <LDText
          textType="tertiaryBody2"
          color={textColor}
          textAlign="center"
          maxFontSizeMultiplier={BAR_TEXT_GROWTH}
        >
          {formatMessage(messages.coverHere)}
        </LDText>
      </Box>
    );
  }
  return (
    <LDScrollView horizontal scrollViewRef={row}>
      <Box cx={styles.photos}>
        {selectedPhotos.map(({ id, uri }, index) => (
          <ButtonBase
            key={id}
            aria-label={formatMessage(photoMessage, { place: index + 1 })}
            onClick={() => showDeleteDraftPhotoActionSheet(index)}
            testId={`${testID}.${index}`}
          >
            <LDRemoteImage source={{ uri }} width={THUMBNAIL} height={THUMBNAIL} borderRadius={4} />
          </ButtonBase>
        ))}
        {count < maxNumberOfPhotos && <Box cx={styles.place} />}
      </Box>
    </LDScrollView>
  );
}

const useStyles = makeStyles(({ palette, spacing }) => ({
  row: { marginLeft: spacing(2) },
  photos: { flexDirection: 'row', gap: spacing(1), paddingHorizontal: spacing(2) },
  place: {
    width: THUMBNAIL,
    height: THUMBNAIL,
    justifyContent: 'center',
    borderWidth: 1,
    borderStyle: 'dashed',
    borderRadius: 4,
    borderColor: palette.common.limestone,
  },
}));
