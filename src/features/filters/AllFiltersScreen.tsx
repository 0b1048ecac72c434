import { useEffect } from 'react';
import { useIntl } from 'react-intl';
import { isJobsFeedContentType } from '@/domain/feed/searchParams';
import { omitFiltersFromAllFiltersPage } from '@/domain/filters/appliedFilters';
import { useApplyFilters } from '@/domain/filters/apply/useApplyFilters';
import type { Filter } from '@/domain/filters/filter';
import { FilterContainer } from '@/domain/filters/inputs/FilterContainer';
import { Button } from '@/kit/core/Button';
import { ScreenContent } from '@/kit/core/screen/ScreenContent';
import { ScreenFooter } from '@/kit/core/screen/ScreenFooter';
import { LDNavigation } from '@/navigation/LDNavigation';
import { FilterRoute } from '@/navigation/routes/search';
import { useRequiredRouteParams } from '@/navigation/useRouteParams';
import { useCloseFilters } from './CloseFiltersContext';
import { FilterScreenFrame } from './FilterScreenFrame';
import type { AllFiltersParams } from './filterParams';
import { filterSheetMessages as messages } from './filters.messages';
import { ListingCategoryFilterRow } from './ListingCategoryFilterRow';
import { useAllFiltersCategoryAndFilterResetLogic } from './useAllFiltersCategoryAndFilterResetLogic';
import { useAllFiltersHeaderConfiguration } from './useAllFiltersHeaderConfiguration';
import { useFilterOpenCloseAnalytics } from './useFilterOpenCloseAnalytics';

const TEST_ID = 'AllFiltersScreen';

/** All that a feed can be narrowed by, besides place and delivery. */
export function AllFiltersScreen() {
  const params = useRequiredRouteParams<AllFiltersParams>('feedContentType');
  return (
    params && (
      <FilterScreenFrame route={FilterRoute.AllFilters} params={params} testID={TEST_ID}>
        <AllFilters {...params} />
      </FilterScreenFrame>
    )
  );
}

function AllFilters(params: AllFiltersParams) {
  const { feedContentType, searchParams, onFilterApply, allFiltersScreenIsOpenRef } = params;
  const { formatMessage } = useIntl();
  const closeFilters = useCloseFilters();
  const { categoryId, applyCurrentFiltersWithCategoryId, ...reset } =
    useAllFiltersCategoryAndFilterResetLogic(params);
  const { applyFilters } = useApplyFilters({ onFilterApply, additionalAnalyticsData: { feedContentType } });
  useAllFiltersHeaderConfiguration(reset);
  useAllFiltersScreenIsOpenSetter(allFiltersScreenIsOpenRef);
  useFilterOpenCloseAnalytics();

  const openFilter = ({ id }: Filter) =>
    LDNavigation.navigateToRoute(FilterRoute.SingleFilter, { feedContentType, searchParams, filterId: id });

  function showListings() {
    applyFilters();
    closeFilters();
  }

  return (
    <>
      <ScreenContent scrollable gutter>
        <FilterContainer
          variant="item"
          transformFilters={omitFiltersFromAllFiltersPage}
          onFilterFocused={openFilter}
          testId={`${TEST_ID}-FilterContainer`}
        >
          {!isJobsFeedContentType(feedContentType) && (
            <ListingCategoryFilterRow
              categoryId={categoryId}
              feedContentType={feedContentType}
              searchParams={searchParams}
              onSelection={applyCurrentFiltersWithCategoryId}
              testId={`${TEST_ID}-Category`}
            />
          )}
        </FilterContainer>
      </ScreenContent>
      <ScreenFooter gutter topBorder>
        <Button variant="primary" fullWidth onClick={showListings} testId={`${TEST_ID}-ShowListings`}>
          {formatMessage(messages.seeListings)}
        </Button>
      </ScreenFooter>
    </>
  );
}

/** Tells the feed that the screen is open and wants to hear of its new filters. */
function useAllFiltersScreenIsOpenSetter(isOpen: AllFiltersParams['allFiltersScreenIsOpenRef']) {
  useEffect(() => {
    if (!isOpen) return undefined;
    isOpen.current = true;
    return () => {
      isOpen.current = false;
    };
  }, [isOpen]);
}
