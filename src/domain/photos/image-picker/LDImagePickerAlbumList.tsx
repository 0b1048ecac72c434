import { BottomSheetFlatList } from '@gorhom/bottom-sheet';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useIntl } from 'react-intl';
import {
  LDImagePickerAnalyticsController as analytics,
  LDImagePickerLoadingStep as Step,
} from '@/analytics/LDImagePickerAnalyticsController';
import { LdAnalyticsDebug } from '@/data/errors/LdAnalyticsDebug';
import { Box } from '@/kit/core/Box';
import { ButtonBase } from '@/kit/core/ButtonBase';
import { Divider } from '@/kit/core/Divider';
import { commonActions } from '@/kit/core/dialog/commonActions.messages';
import { Image } from '@/kit/core/Image';
import { CloseOutlined } from '@/kit/core/icons/CloseOutlined';
import { LostPage } from '@/kit/core/list/LostPage';
import { Spinner } from '@/kit/core/Spinner';
import { ActionIcon } from '@/kit/core/screen/ActionIcon';
import { ScreenHeader } from '@/kit/core/screen/ScreenHeader';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { LDCommonErrorState } from '@/kit/native/LDCommonErrorState';
import { LDText } from '@/kit/native/LDText';
import type { LibraryAlbum } from '@/platform/photos/photoLibrary';
import { LDCameraRoll } from '../LDCameraRoll';
import { imagePickerMessages as messages, numberOfPhotosMessage } from './imagePicker.messages';

const PAGE_SIZE = 10;

interface Props {
  onSelectAlbum: (album: LibraryAlbum) => void;
  onClose: () => void;
}

export function LDImagePickerAlbumList({ onSelectAlbum, onClose }: Props) {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const { albums, loading, error, loadMore } = useAlbums();

  return (
    <BottomSheetFlatList
      data={albums}
      keyExtractor={({ id, title }: LibraryAlbum) => id || title}
      ItemSeparatorComponent={Divider}
      onEndReached={loadMore}
      ListHeaderComponent={
        <ScreenHeader
          gutter
          variant="secondary"
          align="center"
          title={formatMessage(messages.selectAlbum)}
          leftAction={
            <ActionIcon align="left" aria-label={formatMessage(commonActions.close)} onClick={onClose}>
              <CloseOutlined />
            </ActionIcon>
          }
        />
      }
      ListFooterComponent={
        <>
          {loading && <Spinner size={48} cx={styles.spinner} />}
          {Boolean(error) && albums.length > 0 && <LostPage onRetry={loadMore} />}
        </>
      }
      ListEmptyComponent={error && !loading ? <LDCommonErrorState buttonHandler={loadMore} /> : undefined}
      renderItem={({ item }: { item: LibraryAlbum }) => (
        <ButtonBase
          cx={styles.row}
          onClick={() => onSelectAlbum(item)}
          testId={`ld-image-picker-album-${item.id}`}
        >
          <Image src={item.coverPhotoUri} ratio={1} resizeMode="cover" cx={styles.cover} />
          <Box cx={styles.texts}>
            <LDText numberOfLines={1}>{item.title}</LDText>
            <LDText textType="tertiaryBody2" color="secondary">
              {formatMessage(numberOfPhotosMessage, { count: item.numberOfPhotos })}
            </LDText>
          </Box>
        </ButtonBase>
      )}
    />
  );
}

function useAlbums() {
  const [albums, setAlbums] = useState<readonly LibraryAlbum[]>([]);
  const [loading, setLoading] = useState(false);
  const [error, setError] = useState<unknown>();
  const known = useRef<readonly LibraryAlbum[]>([]);
  const isLoading = useRef(false);
  const offset = useRef<number | undefined>(0);

  async function loadMore() {
    if (isLoading.current || offset.current === undefined) return;
    isLoading.current = true;
    setLoading(true);
    setError(undefined);
    analytics.track({ albumLoadingStep: Step.Started });
    try {
      const before = known.current.length;
      // An empty page isn't always the last one, and the list, which it doesn't lengthen, wouldn't ask for more.
      while (offset.current !== undefined && known.current.length === before) {
        const page = await LDCameraRoll.getAlbums({ pageSize: PAGE_SIZE, offset: offset.current });
        offset.current = page.hasNextPage ? offset.current + PAGE_SIZE : undefined;
        // Known albums: the list may ask for the next page before it has drawn this one.
        known.current = [...known.current, ...page.albums];
      }
      setAlbums(known.current);
      analytics.track({ albumLoadingStep: Step.Done, albumCount: known.current.length });
    } catch (cause) {
      setError(cause);
      analytics.track({ albumLoadingStep: Step.Failed });
      LdAnalyticsDebug.logError(cause, 'The albums of the phone could not be read');
    }
    isLoading.current = false;
    setLoading(false);
  }

  const start = useEffectEvent(loadMore);
  useEffect(() => void start(), []);

  return { albums, loading, error, loadMore };
}

const useStyles = makeStyles(({ spacing }) => ({
  spinner: { padding: spacing(3) },
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing(2), padding: spacing(1, 2) },
  cover: { width: spacing(8), height: spacing(8) },
  texts: { flex: 1 },
}));
