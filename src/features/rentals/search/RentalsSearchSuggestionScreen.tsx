import { useEffect, useEffectEvent } from 'react';
import { useIntl } from 'react-intl';
import { AddressPredictionRow } from '@/domain/location/AddressPredictionRow';
import { useAddressAutocomplete } from '@/domain/location/useAddressAutocomplete';
import { useProvideSearchQuery, useSubmitSearch } from '@/domain/search/SearchQueryProvider';
import { SearchSuggestionList } from '@/domain/search/suggestions/SearchSuggestionList';
import { useBottomTabBarStyle } from '@/frame/bottom-tab/useBottomTabBarStyle';
import { Screen } from '@/frame/Screen';
import { useScreenEvents } from '@/frame/useScreenEvents';
import { Button } from '@/kit/core/Button';
import { FastList } from '@/kit/core/list/FastList';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { RentalsRoute } from '@/navigation/routes/rentals';
import { CurrentLocationSection } from './CurrentLocationSection';
import { searchMessages as messages } from './search.messages';
import { useRentalsActions } from './useRentalsActions';
import { useRentalsRecentSearches } from './useRentalsRecentSearches';

/** Suggestions below the search field while it looks for homes: these are found by place alone. */
export function RentalsSearchSuggestionScreen() {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const { totalHeight } = useBottomTabBarStyle();
  const { query } = useProvideSearchQuery();
  const { addressSuggestions, searchAddress } = useAddressAutocomplete();
  const { submitRentalsSearch } = useRentalsActions();
  const { recentSearchesList } = useRentalsRecentSearches();
  const text = query.trim();
  useScreenEvents(RentalsRoute.RentalsSearchSuggestion);
  useSubmitSearch((q) => submitRentalsSearch({ q }));

  const complete = useEffectEvent(searchAddress);
  useEffect(() => complete(query), [query]);

  return (
    <Screen name={RentalsRoute.RentalsSearchSuggestion} edges={['left', 'right', 'bottom']}>
      {text && addressSuggestions.length > 0 ? (
        <FastList
          data={addressSuggestions}
          keyExtractor={({ title, subtitle }) => title + subtitle}
          renderItem={({ item }) => (
            <AddressPredictionRow
              item={item}
              onClick={({ title, subtitle }) =>
                submitRentalsSearch({ q: title, address: [title, subtitle].filter(Boolean).join(' ') })
              }
              testId="AddressSuggestionRow"
            />
          )}
          keyboardShouldPersistTaps="handled"
          keyboardDismissMode="on-drag"
          contentContainerStyle={{ paddingBottom: totalHeight }}
          ListFooterComponent={
            <Button
              variant="flat"
              onClick={() => submitRentalsSearch({ q: text })}
              cx={styles.seeAll}
              testId="RentalsSearchSuggestionScreenSeeAllResultsButton"
            >
              {formatMessage(messages.seeAllResults, { query: text })}
            </Button>
          }
        />
      ) : (
        <SearchSuggestionList
          list={text ? { ...recentSearchesList, items: [] } : recentSearchesList}
          highlightMatch={false}
          header={
            <>
              <CurrentLocationSection
                onClick={(place) => submitRentalsSearch({ q: place.locationName, ...place })}
              />
              {!text && recentSearchesList.items.length > 0 && (
                <Text component="h2" variant="primaryBody1" cx={styles.title}>
                  {formatMessage(messages.recentSearches)}
                </Text>
              )}
            </>
          }
        />
      )}
    </Screen>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  title: { padding: spacing(2, 2, 0) },
  seeAll: { alignSelf: 'flex-start', maxWidth: '100%', marginVertical: spacing(2) },
}));
