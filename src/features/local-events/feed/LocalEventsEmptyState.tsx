import { useIntl } from 'react-intl';
import { useApplyFilters } from '@/domain/filters/apply/useApplyFilters';
import { useFilter } from '@/domain/filters/FilterProvider';
import { Button } from '@/kit/core/Button';
import { EmptyState } from '@/kit/core/EmptyState';
import { LocalEventsOutlined } from '@/kit/core/icons/LocalEventsOutlined';
import { eventsFeedMessages as messages } from './feed.messages';
import { hasBooleanFiltersApplied, useLocalEventsFilters } from './useLocalEventsFilters';

/** Notice in place of events. If filters may be why there are none, it offers to reset them. */
export function LocalEventsEmptyState({ testId = 'LocalEventsEmptyState' }: { testId?: string }) {
  const { formatMessage } = useIntl();
  const { nonDefaultFiltersAreApplied } = useFilter();
  const { booleanFilters, handleResetAllFilters } = useLocalEventsFilters();
  const { resetFilters } = useApplyFilters({ onFilterReset: handleResetAllFilters });
  const isFiltered = nonDefaultFiltersAreApplied || hasBooleanFiltersApplied(booleanFilters);
  return (
    <EmptyState
      icon={<LocalEventsOutlined fontSize="large" />}
      title={formatMessage(messages.emptyState)}
      actions={
        isFiltered && (
          <Button variant="primary" fullWidth onClick={resetFilters} testId={`${testId}.ResetFiltersCta`}>
            {formatMessage(messages.resetFilters)}
          </Button>
        )
      }
      testId={testId}
    />
  );
}
