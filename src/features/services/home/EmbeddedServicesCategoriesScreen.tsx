import { useRef } from 'react';
import { useIntl } from 'react-intl';
import { PerformanceView } from '@/analytics/performance/PerformanceView';
import { useExperiment } from '@/config/experiments/useExperiment';
import { LocationPicker } from '@/domain/location/panel/LocationPicker';
import { SearchLocationButton } from '@/domain/location/picker/SearchLocationButton';
import { useVerticalsLandingTracking } from '@/domain/search/verticals/useVerticalsLandingTracking';
import { BrazeVerticalName } from '@/domain/search/verticals/verticals';
import { useBottomTabBarStyle } from '@/frame/bottom-tab/useBottomTabBarStyle';
import { Screen } from '@/frame/Screen';
import { useIsChosenTab } from '@/frame/useIsChosenTab';
import { useScreenEvents } from '@/frame/useScreenEvents';
import { Box } from '@/kit/core/Box';
import { ErrorState } from '@/kit/core/error/ErrorState';
import { FastList, type FastListRef } from '@/kit/core/list/FastList';
import { Spinner } from '@/kit/core/Spinner';
import { ScrollAwayContainer } from '@/kit/core/screen/ScrollAwayContainer';
import { ScrollAwayElement } from '@/kit/core/screen/ScrollAwayElement';
import { useScrollAwayListProps } from '@/kit/core/screen/useScrollAwayListProps';
import { useSetScrollAwayScrollViewRef } from '@/kit/core/screen/useSetScrollAwayScrollViewRef';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { ServicesRoute } from '@/navigation/routes/services';
import { useOnFocus } from '@/navigation/useOnFocus';
import { useSearchLocation } from '@/state/useSearchLocation';
import { useServicesAnalytics } from '../analytics/useServicesAnalytics';
import { ServicePostingActionsRow } from '../posting/entry/ServicePostingActionsRow';
import { homeMessages as messages } from './home.messages';
import { ItemViewabilityConfig } from './ItemViewabilityConfig';
import { SERVICE_CATEGORY_GUTTER, ServiceCategoryItem } from './ServiceCategoryItem';
import { type SuggestedServiceCategory, useGetSuggestedCategories } from './useGetSuggestedCategories';

const TEST_ID = 'EmbeddedServicesCategoriesScreen';

/** The home page of services: the trades that people around here look for. */
export function EmbeddedServicesCategoriesScreen() {
  const [searchLocation] = useSearchLocation();
  const categories = useGetSuggestedCategories({ zipcode: searchLocation?.zipcode });
  useServicesLanding();
  return (
    <PerformanceView interactive={Boolean(categories.data?.length)}>
      <Screen name={ServicesRoute.Services} edges={['left', 'right']} testId={TEST_ID}>
        {searchLocation ? <Categories {...categories} /> : <PlaceFirst />}
      </Screen>
    </PerformanceView>
  );
}

function useServicesLanding() {
  useScreenEvents(ServicesRoute.Services);
  useVerticalsLandingTracking(ServicesRoute.Services, BrazeVerticalName.Services);
  const { trackServicesLandingScreenImpression } = useServicesAnalytics();
  useOnFocus(() => trackServicesLandingScreenImpression(ServicesRoute.Services));
}

function PlaceFirst() {
  const { contentContainerStyle } = useScrollAwayListProps();
  return <LocationPicker cx={{ marginTop: contentContainerStyle.paddingTop }} />;
}

function Categories({ data, loading, error, tryAgain }: ReturnType<typeof useGetSuggestedCategories>) {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const isChosen = useIsChosenTab();
  const { contentContainerStyle } = useScrollAwayListProps();
  const isPostingEnabled = useExperiment('gext-services-direct-post').get('isServicesPostingEnabled');

  if (error) {
    const retry = { label: formatMessage(messages.tryAgain), isRetry: true, onPress: tryAgain };
    return (
      <Box cx={[styles.centred, contentContainerStyle]} testId={`${TEST_ID}.ErrorState`}>
        <ErrorState error={error} actions={[retry]} />
      </Box>
    );
  }
  return (
    <>
      <ScrollAwayContainer variant="subheader" visible={isChosen} cx={styles.header}>
        <ScrollAwayElement>
          <Text component="h1" variant="h5">
            {formatMessage(messages.popularServices)}
          </Text>
        </ScrollAwayElement>
        <ScrollAwayElement sticky>
          <SearchLocationButton />
        </ScrollAwayElement>
      </ScrollAwayContainer>
      {loading && !data ? (
        <Box cx={[styles.centred, contentContainerStyle]} testId={`${TEST_ID}.Loading`}>
          <Spinner />
        </Box>
      ) : (
        <Box cx={styles.content} testId={`${TEST_ID}.Content`}>
          <CategoryGrid categories={data ?? []} />
          {isPostingEnabled && <ServicePostingActionsRow />}
        </Box>
      )}
    </>
  );
}

function CategoryGrid({ categories }: { categories: SuggestedServiceCategory[] }) {
  const list = useRef<FastListRef<SuggestedServiceCategory>>(null);
  useSetScrollAwayScrollViewRef(list);
  const { contentContainerStyle, ...scrollAway } = useScrollAwayListProps();
  const { totalHeight } = useBottomTabBarStyle();
  const { trackServicesCategoryImpression } = useServicesAnalytics();
  return (
    <FastList
      {...scrollAway}
      ref={list}
      data={categories}
      numColumns={2}
      keyExtractor={({ id }) => id}
      renderItem={({ item }) => <ServiceCategoryItem category={item} />}
      contentContainerStyle={{
        ...contentContainerStyle,
        paddingHorizontal: SERVICE_CATEGORY_GUTTER / 2,
        paddingBottom: totalHeight,
      }}
      viewabilityConfig={ItemViewabilityConfig}
      onViewableItemsChanged={({ changed }) => {
        for (const { item, isViewable } of changed) {
          if (isViewable && item) trackServicesCategoryImpression(item.name ?? '');
        }
      }}
    />
  );
}

const useStyles = makeStyles(({ palette, spacing }) => ({
  header: {
    paddingHorizontal: spacing(2),
    paddingTop: spacing(1),
    backgroundColor: palette.background.default,
  },
  centred: { flex: 1, justifyContent: 'center' },
  content: { flex: 1 },
}));
