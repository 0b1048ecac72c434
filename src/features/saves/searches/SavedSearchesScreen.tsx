import { useIntl } from 'react-intl';
import { Screen } from '@/frame/Screen';
import { TitledHeader } from '@/frame/TitledHeader';
import { useScreenEvents } from '@/frame/useScreenEvents';
import { FastList } from '@/kit/core/list/FastList';
import { ListEmptyWrapper } from '@/kit/core/list/ListEmptyWrapper';
import { RefreshPlaceContext } from '@/kit/core/list/RefreshPlaceContext';
import { ScreenContent } from '@/kit/core/screen/ScreenContent';
import { SwipeableProvider } from '@/kit/core/swipeable/SwipeableProvider';
import { FavoritesRoute } from '@/navigation/routes/search';
import { useScreenParams } from '@/navigation/useScreenParams';
import { SavesScreenErrorState } from '../lists/SavesScreenErrorState';
import { SavedSearchEmptyList } from './SavedSearchEmptyList';
import { SavedSearchRow } from './SavedSearchRow';
import { searchesMessages as messages } from './searches.messages';
import { useSavedSearches } from './useSavedSearches';

/** The searches that notifications tell of. */
export function SavedSearchesScreen() {
  const { formatMessage } = useIntl();
  useScreenEvents(FavoritesRoute.SavedSearches);
  return (
    <Screen name={FavoritesRoute.SavedSearches} edges={['left', 'right', 'top']}>
      <TitledHeader
        title={formatMessage(messages.headerTitle)}
        BackButtonProps={{ testId: 'SavedSearchesScreen.backButton' }}
      />
      <ScreenContent>
        <SavedSearchList />
      </ScreenContent>
    </Screen>
  );
}

function SavedSearchList() {
  const { createExternalCacheUpdater } = useScreenParams(FavoritesRoute.SavedSearches) ?? {};
  const { loading, data, error, handleRefetch, isRefreshing } = useSavedSearches();
  if (error) return <SavesScreenErrorState error={error} onRetry={handleRefetch} />;
  return (
    <SwipeableProvider>
      <RefreshPlaceContext value="header">
        <FastList
          data={data}
          keyExtractor={({ id }) => id}
          renderItem={({ item, index }) => (
            <SavedSearchRow
              item={item}
              index={index}
              createExternalCacheUpdater={createExternalCacheUpdater}
            />
          )}
          showItemSeparator
          refreshing={isRefreshing}
          onRefresh={handleRefetch}
          ListEmptyComponent={
            <ListEmptyWrapper>
              <SavedSearchEmptyList loading={loading} />
            </ListEmptyWrapper>
          }
        />
      </RefreshPlaceContext>
    </SwipeableProvider>
  );
}
