import { useIntl } from 'react-intl';
import { ScrollView } from 'react-native';
import type { CameraRollPhoto } from '@/domain/photos/useCameraRoll';
import { Box } from '@/kit/core/Box';
import { ButtonBase } from '@/kit/core/ButtonBase';
import { Image } from '@/kit/core/Image';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { useTheme } from '@/kit/core/theme/useTheme';
import { imagePickerModalMessages as messages } from './imagePickerModal.messages';

interface PreviewListProps {
  photos: readonly CameraRollPhoto[];
  limit: number;
  onPreview: (photo: CameraRollPhoto) => void;
  /** Colour mode: "light" on a dark background. */
  mode: 'light' | 'dark';
  testId?: string;
}

/** The photos chosen so far, and the place for the next one. */
export function PreviewList({ photos, limit, onPreview, mode, testId = 'PreviewList' }: PreviewListProps) {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const { alwaysLight, alwaysDark } = useTheme().palette.common;
  const color = mode === 'light' ? alwaysLight : alwaysDark;
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={styles.content}
      style={styles.root}
      testID={testId}
    >
      {photos.map((photo) => (
        <ButtonBase key={photo.id} onClick={() => onPreview(photo)} testId="PreviewListItem">
          <Image
            src={photo.uri}
            alt={formatMessage(messages.photo)}
            resizeMode="cover"
            variant="rounded"
            cx={styles.tile}
          />
        </ButtonBase>
      ))}
      {photos.length < limit && (
        <Box cx={[styles.tile, styles.place, { borderColor: color }]}>
          {photos.length === 0 && (
            <Text variant="tertiaryBody2" align="center" cx={[styles.cover, { color }]}>
              {formatMessage(messages.coverPhoto)}
            </Text>
          )}
        </Box>
      )}
    </ScrollView>
  );
}

const useStyles = makeStyles(({ spacing, shape }) => ({
  root: { flexGrow: 0 },
  content: { padding: spacing(2), gap: spacing(1.5) },
  tile: { width: 48, height: 48 },
  place: {
    justifyContent: 'center',
    borderWidth: 1,
    borderStyle: 'dashed',
    borderRadius: shape.borderRadius,
  },
  cover: { lineHeight: 14 },
}));
