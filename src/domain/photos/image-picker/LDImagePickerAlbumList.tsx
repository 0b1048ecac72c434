import { BottomSheetFlatList } from '@gorhom/bottom-sheet';
import { useState } from 'react';
import { useIntl } from 'react-intl';
import {
  LDImagePickerAnalyticsController as analytics,
  LDImagePickerLoadingStep as Step,
} from '@/analytics/LDImagePickerAnalyticsController';
import { Box } from '@/kit/core/Box';
import { ButtonBase } from '@/kit/core/ButtonBase';
import { Divider } from '@/kit/core/Divider';
import { commonActions } from '@/kit/core/dialog/commonActions.messages';
import { Image } from '@/kit/core/Image';
import { CloseOutlined } from '@/kit/core/icons/CloseOutlined';
import { LostPage } from '@/kit/core/list/LostPage';
import { useNextPage } from '@/kit/core/list/useNextPage';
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

interface Shown {
  albums: readonly LibraryAlbum[];
  /** Where the next page begins; undefined after the last one. */
  next: number | undefined;
}

export function LDImagePickerAlbumList({ onSelectAlbum, onClose }: Props) {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const { albums, nextPage } = useAlbums();

  return (
    <BottomSheetFlatList
      data={albums}
      keyExtractor={({ id, title }: LibraryAlbum) => id || title}
      ItemSeparatorComponent={Divider}
      onEndReached={nextPage.onEndReached}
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
          {nextPage.isLoading && <Spinner size={48} cx={styles.spinner} />}
          {nextPage.isLost && albums.length > 0 && <LostPage onRetry={nextPage.retry} />}
        </>
      }
      ListEmptyComponent={nextPage.isLost ? <LDCommonErrorState buttonHandler={nextPage.retry} /> : undefined}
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
  const [{ albums, next }, setShown] = useState<Shown>({ albums: [], next: 0 });

  async function load() {
    analytics.track({ albumLoadingStep: Step.Started });
    try {
      let found: readonly LibraryAlbum[] = [];
      let offset = next;
      // An empty page isn't always the last one, and the list, which it doesn't lengthen, wouldn't ask for more.
      while (offset !== undefined && found.length === 0) {
        const page = await LDCameraRoll.getAlbums({ pageSize: PAGE_SIZE, offset });
        found = page.albums;
        offset = page.hasNextPage ? offset + PAGE_SIZE : undefined;
      }
      setShown({ albums: [...albums, ...found], next: offset });
      analytics.track({ albumLoadingStep: Step.Done, albumCount: albums.length + found.length });
    } catch (cause) {
      analytics.track({ albumLoadingStep: Step.Failed });
      throw cause;
    }
  }

  const nextPage = useNextPage({
    load,
    end: albums.at(-1)?.id ?? '',
    hasMore: next !== undefined,
    refreshing: false,
    isEmpty: albums.length === 0,
  });
  return { albums, nextPage };
}

const useStyles = makeStyles(({ spacing }) => ({
  spinner: { padding: spacing(3) },
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing(2), padding: spacing(1, 2) },
  cover: { width: spacing(8), height: spacing(8) },
  texts: { flex: 1 },
}));
