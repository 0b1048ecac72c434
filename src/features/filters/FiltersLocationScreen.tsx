import { useIntl } from 'react-intl';
import {
  DELIVERY_FLAGS_FILTER_NAME,
  DeliveryMethodOption,
  DISTANCE_FILTER_NAME,
} from '@/config/searchParameters';
import { isJobsFeedContentType } from '@/domain/feed/searchParams';
import { useApplyFilters } from '@/domain/filters/apply/useApplyFilters';
import { useFilter } from '@/domain/filters/FilterProvider';
import type { Filter } from '@/domain/filters/filter';
import { getDeliveryInForce } from '@/domain/filters/getDeliveryInForce';
import { FilterContentPane } from '@/domain/filters/inputs/FilterContentPane';
import { FilterWrapper } from '@/domain/filters/inputs/FilterWrapper';
import { getFilterTitleId } from '@/domain/filters/inputs/getFilterTitleId';
import { getSearchLocationSupportsShipping } from '@/domain/location/getSearchLocationSupportsShipping';
import type { LocationDetails } from '@/domain/location/LocationDetails';
import { useSearchLocationPicker } from '@/domain/location/picker/useSearchLocationPicker';
import { useOfferToMoveProfile } from '@/domain/location/profile/useOfferToMoveProfile';
import { Button } from '@/kit/core/Button';
import { Divider } from '@/kit/core/Divider';
import { FilterItemPane } from '@/kit/core/filter/FilterItemPane';
import { ScreenContent } from '@/kit/core/screen/ScreenContent';
import { ScreenFooter } from '@/kit/core/screen/ScreenFooter';
import { Text } from '@/kit/core/Text';
import { FilterRoute } from '@/navigation/routes/search';
import { useRequiredRouteParams } from '@/navigation/useRouteParams';
import { useCloseFilters } from './CloseFiltersContext';
import { FilterScreenFrame } from './FilterScreenFrame';
import type { FilterScreenParams } from './filterParams';
import { filterSheetMessages as messages } from './filters.messages';
import { useFilterOpenCloseAnalytics } from './useFilterOpenCloseAnalytics';
import { useIndividualFilterHeaderConfiguration } from './useIndividualFilterHeaderConfiguration';

const TEST_ID = 'FiltersLocationScreen';

/** Around which place a feed looks, how far, and how things come to the person. */
export function FiltersLocationScreen() {
  const params = useRequiredRouteParams<FilterScreenParams>('feedContentType');
  return (
    params && (
      <FilterScreenFrame route={FilterRoute.FiltersLocation} params={params} testID={TEST_ID}>
        <LocationFilters {...params} />
      </FilterScreenFrame>
    )
  );
}

function LocationFilters(params: FilterScreenParams) {
  const { feedContentType, isShortCut, onFilterApply } = params;
  const { formatMessage } = useIntl();
  const closeFilters = useCloseFilters();
  const offerToMoveProfile = useOfferToMoveProfile();
  const { isFilterDefault } = useFilter();
  const { searchLocation, locationDisplayName, showLocationPicker } = useSearchLocationPicker(params);
  const { delivery, distance } = useShownFilters(searchLocation);
  const { applyFilters } = useApplyFilters({ onFilterApply, additionalAnalyticsData: { feedContentType } });
  useFilterOpenCloseAnalytics();
  useIndividualFilterHeaderConfiguration({
    title: formatMessage(messages.location),
    analyticsScreenName: 'Location',
    isShortCut,
    currentFilter: delivery,
    canResetFilter: delivery !== undefined && !isFilterDefault(delivery),
    hideResetButton: !delivery,
  });

  function apply() {
    applyFilters();
    closeFilters(() => {
      // People who search in another state may have moved.
      if (!isJobsFeedContentType(feedContentType)) offerToMoveProfile();
    });
  }

  return (
    <>
      <ScreenContent scrollable gutter>
        {delivery && (
          <>
            <OpenFilter filter={delivery} name="DeliveryMethodFilter" />
            <Divider />
          </>
        )}
        <FilterItemPane
          name={formatMessage(messages.searchLocation)}
          title={formatMessage(messages.searchLocation)}
          variant="secondary"
          headingComponent="h3"
          selected={locationDisplayName ? [{ id: '', label: locationDisplayName, value: '' }] : []}
          onClick={showLocationPicker}
          testId={`${TEST_ID}ZipcodeFilterItemPane`}
        />
        {distance && (
          <>
            <Divider />
            <OpenFilter filter={distance} name="LocalDistanceFilter" />
          </>
        )}
      </ScreenContent>
      <ScreenFooter gutter topBorder>
        <Button variant="primary" fullWidth onClick={apply} testId={`${TEST_ID}ShowListingsButton`}>
          {formatMessage(messages.apply)}
        </Button>
      </ScreenFooter>
    </>
  );
}

/** Where nothing can be shipped to, nobody chooses how things come; and what is shipped comes from anywhere. */
function useShownFilters(place: LocationDetails | undefined) {
  const { filters, selectedFilters } = useFilter();
  const find = (name: string) => filters.find(({ id }) => id === name);
  const choice = selectedFilters.find(({ id }) => id === DELIVERY_FLAGS_FILTER_NAME)?.values[0];
  const isNationwide = getDeliveryInForce(choice, place) === DeliveryMethodOption.Shipping;
  return {
    delivery: getSearchLocationSupportsShipping(place) ? find(DELIVERY_FLAGS_FILTER_NAME) : undefined,
    distance: isNationwide ? undefined : find(DISTANCE_FILTER_NAME),
  };
}

function OpenFilter({ filter, name }: { filter: Filter; name: string }) {
  const titleId = getFilterTitleId(filter.id);
  return (
    <FilterContentPane title={filter.title} id={titleId} testId={`${TEST_ID}${name}ContentPane`}>
      {filter.subTitle ? (
        <Text variant="tertiaryBody2" align="center" testId={`${TEST_ID}${name}SubTitle`}>
          {filter.subTitle}
        </Text>
      ) : null}
      <FilterWrapper
        filter={filter}
        submitOnNumericRangeChange
        titleId={titleId}
        testId={`${TEST_ID}${name}Wrapper`}
      />
    </FilterContentPane>
  );
}
