import { FeedContentType } from '@/config/FeedContentType';
import { FeedProvider } from '@/domain/feed/FeedProvider';
import { FeedHeader } from '@/domain/feed/header/FeedHeader';
import type { SearchParams } from '@/domain/feed/searchParams';
import { LocationPickerType } from '@/domain/location/picker/LocationPickerType';
import { SearchLocationButton } from '@/domain/location/picker/SearchLocationButton';
import { Screen } from '@/frame/Screen';
import { useScreenEvents } from '@/frame/useScreenEvents';
import { Box } from '@/kit/core/Box';
import { ScreenContent } from '@/kit/core/screen/ScreenContent';
import { useTheme } from '@/kit/core/theme/useTheme';
import { LocalNewsRoute } from '@/navigation/routes/localNews';
import { useRouteParams } from '@/navigation/useRouteParams';
import { LocalNewsEmptyState } from './LocalNewsEmptyState';

/** The header reads the search from it; nothing is asked, as there are no results yet. */
const query = { options: { skip: true } };

/** Results of a search in the news; there are none yet. */
export function LocalNewsSearchFeedScreen() {
  const { spacing } = useTheme();
  const params = useRouteParams<SearchParams>();
  useScreenEvents(LocalNewsRoute.LocalNewsSearchFeed);
  return (
    <FeedProvider params={params} query={query} feedContentType={FeedContentType.LocalNews}>
      <Screen name={LocalNewsRoute.LocalNewsSearchFeed}>
        <FeedHeader searchSuggestionTabRouteName={LocalNewsRoute.LocalNewsFeed} />
        <Box cx={{ paddingHorizontal: spacing(2) }}>
          <SearchLocationButton pickerType={LocationPickerType.LocalNews} />
        </Box>
        <ScreenContent gutter cx={{ justifyContent: 'center' }}>
          <LocalNewsEmptyState searchEmptyState />
        </ScreenContent>
      </Screen>
    </FeedProvider>
  );
}
