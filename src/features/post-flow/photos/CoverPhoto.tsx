import { useIntl } from 'react-intl';
import { LDPostFlowAnalyticsStep1 } from '@/analytics/post-flow/LDPostFlowAnalyticsStep1';
import { PostFlowElement, PostFlowStepOneElement } from '@/analytics/post-flow/postFlowNames';
import { AnalyticsElementType } from '@/analytics/uiEvent';
import { useLogOnce } from '@/analytics/useLogOnce';
import { useListingDraft } from '@/domain/selling/draft/ListingDraftContext';
import { Box } from '@/kit/core/Box';
import { ButtonBase } from '@/kit/core/ButtonBase';
import { IconButton } from '@/kit/core/IconButton';
import { DeleteOutlined } from '@/kit/core/icons/DeleteOutlined';
import { BAR_TEXT_GROWTH } from '@/kit/core/screen/barTextGrowth';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { LDRemoteImage } from '@/kit/native/LDRemoteImage';
import { photoMessages as messages } from './photos.messages';
import { useEditPhoto } from './useEditPhoto';
import { usePhotoSelection } from './usePhotoSelection';

const { Button, Image } = AnalyticsElementType;
const { Edit } = PostFlowElement;
const { CoverPhotoDelete } = PostFlowStepOneElement;
const { trackPhotosAfterSelectionClickEvent: logClick, trackPhotosAfterSelectionShowEvent: logShown } =
  LDPostFlowAnalyticsStep1;

export const TILE_SIZE = 144;

/** Cover photo as buyers see it in a feed. A press opens its editor. */
export function CoverPhoto({ baseTestID }: { baseTestID: string }) {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const { draft } = useListingDraft();
  const { selectedPhotos, removePhoto } = usePhotoSelection();
  const editPhoto = useEditPhoto();
  const [cover] = selectedPhotos;
  const testID = `${baseTestID}.cover-photo`;
  useLogOnce(() => {
    logShown(Image, Edit);
    logShown(Button, CoverPhotoDelete);
  });
  if (!cover) return null;

  const edit = () => {
    logClick(Image, Edit, cover.uri, cover.uuid);
    editPhoto(cover);
  };
  const remove = () => {
    logClick(Button, CoverPhotoDelete);
    void removePhoto(cover.id);
  };
  return (
    <Box cx={styles.tile}>
      <ButtonBase onClick={edit} testId={testID} cx={styles.photo}>
        <LDRemoteImage source={{ uri: draft.coverPhotoSquare?.uri }} width={TILE_SIZE} height={TILE_SIZE} />
        <Box cx={styles.band}>
          <Text
            variant="tertiaryBody2"
            align="center"
            noWrap
            maxFontSizeMultiplier={BAR_TEXT_GROWTH}
            cx={styles.bandText}
          >
            {formatMessage(messages.cover)}
          </Text>
        </Box>
      </ButtonBase>
      <IconButton
        aria-label={formatMessage(messages.removeCover)}
        onClick={remove}
        testId={`${testID}.delete-icon`}
        cx={styles.remove}
      >
        <DeleteOutlined />
      </IconButton>
    </Box>
  );
}

const useStyles = makeStyles(({ palette, shadows }) => ({
  tile: { width: TILE_SIZE, height: TILE_SIZE },
  photo: { borderRadius: 4, overflow: 'hidden' },
  band: {
    position: 'absolute',
    right: 8,
    bottom: 8,
    left: 8,
    borderRadius: 4,
    backgroundColor: palette.background.overlay,
  },
  bandText: { color: palette.common.alwaysLight },
  remove: {
    position: 'absolute',
    top: -12,
    right: -12,
    borderRadius: 20,
    width: 40,
    height: 40,
    backgroundColor: palette.background.default,
    boxShadow: shadows[1],
  },
}));
