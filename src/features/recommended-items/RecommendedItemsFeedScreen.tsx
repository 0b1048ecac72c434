import { useState } from 'react';
import { useIntl } from 'react-intl';
import { LDAnalyticsBrowse } from '@/analytics/search/LDAnalyticsBrowse';
import { LDBrowseElementName, LDSearchScreenName } from '@/analytics/search/searchNames';
import { FeedEventNames } from '@/domain/feed/analytics/feedEvents';
import { useFeedInteractedAnalytics } from '@/domain/feed/analytics/useFeedInteractedAnalytics';
import { FeedContentContainer } from '@/domain/feed/FeedContentContainer';
import { useProvideFeed } from '@/domain/feed/FeedContext';
import { FeedProvider } from '@/domain/feed/FeedProvider';
import { LegacyFeedGrid } from '@/domain/feed/LegacyFeedGrid';
import type { SearchParams } from '@/domain/feed/searchParams';
import type { FeedTile } from '@/domain/feed/tiles';
import { Screen } from '@/frame/Screen';
import { useScreenEvents } from '@/frame/useScreenEvents';
import { ModularFeedTileType } from '@/graphql/generated/schema';
import { BAR_TEXT_GROWTH } from '@/kit/core/screen/barTextGrowth';
import { NavigationBar } from '@/kit/core/screen/NavigationBar';
import { ScreenContent } from '@/kit/core/screen/ScreenContent';
import { ScrollAwayContainer } from '@/kit/core/screen/ScrollAwayContainer';
import { ScrollAwayElement } from '@/kit/core/screen/ScrollAwayElement';
import { ScrollAwayProvider } from '@/kit/core/screen/ScrollAwayProvider';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { BrowseRoute } from '@/navigation/routes/search';
import { useRouteParams } from '@/navigation/useRouteParams';
import { randomUUID } from '@/platform/device/random';
import { recommendedItemsMessages as messages } from './recommendedItems.messages';

const NAME = BrowseRoute.RecommendedItemsFeed;
const TEST_ID = 'RecommendedItemsFeed';
const HEADER_HEIGHT = 60;

/** Search alerts aren't offered here: nobody has searched for these items. */
const withoutSearchAlert = (tiles: readonly FeedTile[]) =>
  tiles.filter(({ tileType }) => tileType !== ModularFeedTileType.SearchAlert);

/** Items, or jobs, that the server has picked for somebody; a link says which choice of them. */
export function RecommendedItemsFeedScreen() {
  const params = useRouteParams<SearchParams>();
  const [userSearchId] = useState(randomUUID);
  useScreenEvents(NAME);
  return (
    <ScrollAwayProvider estimatedHeaderHeight={HEADER_HEIGHT}>
      <Screen name={NAME} edges={['top', 'left', 'right']} disableKeyboardAvoidance testId={TEST_ID}>
        <FeedProvider params={{ ...params, userSearchId }} feedTilesModifier={withoutSearchAlert}>
          <RecommendedItems />
        </FeedProvider>
      </Screen>
    </ScrollAwayProvider>
  );
}

function RecommendedItems() {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const { searchSessionId, searchParams } = useProvideFeed();
  const interactions = useFeedInteractedAnalytics({
    eventName: FeedEventNames.BrowseInteracted,
    searchSessionId,
    feedParams: searchParams,
  });
  return (
    <FeedContentContainer>
      <ScrollAwayContainer>
        <ScrollAwayElement cx={styles.header}>
          <NavigationBar>
            <Text component="h1" maxFontSizeMultiplier={BAR_TEXT_GROWTH} variant="h5" noWrap>
              {formatMessage(searchParams.vertical === 'JOBS' ? messages.jobs : messages.items)}
            </Text>
          </NavigationBar>
        </ScrollAwayElement>
      </ScrollAwayContainer>
      <ScreenContent>
        <LegacyFeedGrid
          {...interactions}
          trackFeedTileInteracted={(index) => {
            interactions.trackFeedTileInteracted(index);
            LDAnalyticsBrowse.trackButtonClick({
              elementName: LDBrowseElementName.TileClick,
              screenName: LDSearchScreenName.Browse,
            });
          }}
          testId={`${TEST_ID}.feedGrid`}
        />
      </ScreenContent>
    </FeedContentContainer>
  );
}

const useStyles = makeStyles(({ palette }) => ({
  header: { backgroundColor: palette.background.default },
}));
