import { useEffect, useEffectEvent, useState } from 'react';
import { useIntl } from 'react-intl';
import { useApplyFilters } from '@/domain/filters/apply/useApplyFilters';
import { useFilter, useRestoreSelection } from '@/domain/filters/FilterProvider';
import { useFilterView } from '@/domain/filters/FilterViewProvider';
import { FilterType } from '@/domain/filters/filter';
import { FilterWrapper } from '@/domain/filters/inputs/FilterWrapper';
import { getFilterTitleId } from '@/domain/filters/inputs/getFilterTitleId';
import { Box } from '@/kit/core/Box';
import { Button } from '@/kit/core/Button';
import { ScreenContent } from '@/kit/core/screen/ScreenContent';
import { ScreenFooter } from '@/kit/core/screen/ScreenFooter';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { FilterRoute } from '@/navigation/routes/search';
import { useCloseScreen } from '@/navigation/useCloseScreen';
import { useRequiredRouteParams } from '@/navigation/useRouteParams';
import { useCloseFilters } from './CloseFiltersContext';
import { FilterScreenFrame } from './FilterScreenFrame';
import type { SingleFilterParams } from './filterParams';
import { filterSheetMessages as messages } from './filters.messages';
import { useFilterOpenCloseAnalytics } from './useFilterOpenCloseAnalytics';
import { useIndividualFilterHeaderConfiguration } from './useIndividualFilterHeaderConfiguration';

const TEST_ID = 'SingleFilterScreen';

/** One filter. Opened from the feed it narrows it at once; otherwise the list of all filters does so later. */
export function SingleFilterScreen() {
  const params = useRequiredRouteParams<SingleFilterParams>('feedContentType');
  return (
    params && (
      <FilterScreenFrame route={FilterRoute.SingleFilter} params={params} testID={TEST_ID}>
        <SingleFilter {...params} />
      </FilterScreenFrame>
    )
  );
}

function SingleFilter({ filterId, feedContentType, onFilterApply, isShortCut }: SingleFilterParams) {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const closeScreen = useCloseScreen();
  const closeFilters = useCloseFilters();
  const { filters, isFilterDefault } = useFilter();
  const { restoreSelection } = useRestoreSelection();
  const [isValid, setIsValid] = useState(true);
  const { applyFilters } = useApplyFilters({
    onFilterApply,
    additionalAnalyticsData: { feedContentType, filterId, isShortCut },
  });
  useFilterOpenCloseAnalytics({ filterId, isShortCut });
  useResetViewHeight();

  const filter = filters.find(({ id }) => id === filterId);
  const isSingleChoice = filter?.type === FilterType.FilterList && !filter.multiSelect;
  useIndividualFilterHeaderConfiguration({
    title: filter?.title ?? '',
    analyticsScreenName: 'SingleFilter',
    isShortCut,
    currentFilter: filter,
    canResetFilter: filter !== undefined && !isFilterDefault(filter),
    onBackPressed: restoreSelection,
  });

  function apply() {
    if (isShortCut) {
      applyFilters();
      closeFilters();
    } else closeScreen();
  }

  return (
    <>
      <ScreenContent
        scrollable
        gutter
        ScrollViewProps={{ canCancelContentTouches: filter?.type !== FilterType.FilterSlider }}
      >
        <Box cx={styles.content} testId={`${TEST_ID}-ScrollViewContent`}>
          {filter?.subTitle ? (
            <Text variant="secondaryBody2" align="center" testId={`${TEST_ID}SubTitle`}>
              {filter.subTitle}
            </Text>
          ) : null}
          <FilterWrapper
            filter={filter}
            submitOnNumericRangeChange
            onValidityChange={setIsValid}
            // Single choices are applied at once, as there is nothing more to choose.
            onChange={isSingleChoice ? apply : undefined}
            titleId={getFilterTitleId(filterId)}
            testId={`${TEST_ID}FilterWrapper`}
          />
        </Box>
      </ScreenContent>
      <ScreenFooter gutter testId={`${TEST_ID}-Footer`}>
        <Button variant="primary" fullWidth disabled={!isValid} onClick={apply} testId={`${TEST_ID}Apply`}>
          {formatMessage(messages.apply)}
        </Button>
      </ScreenFooter>
    </>
  );
}

/** Resets the height that the filter has asked for when its screen closes. */
function useResetViewHeight() {
  const { setViewHeight } = useFilterView();
  const reset = useEffectEvent(() => setViewHeight('fullHeight'));
  useEffect(() => () => reset(), []);
}

const useStyles = makeStyles(({ spacing }) => ({
  content: { gap: spacing(2), paddingVertical: spacing(1) },
}));
