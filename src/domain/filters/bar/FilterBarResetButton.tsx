import { useIntl } from 'react-intl';
import { Button } from '@/kit/core/Button';
import { useFilter } from '../FilterProvider';
import { filterBarMessages as messages } from './filterBar.messages';

interface FilterBarResetButtonProps {
  isForced?: boolean;
  onClick: () => void;
  testId?: string;
}

/** Reset button for all filters of a row. */
export function FilterBarResetButton({ isForced = false, onClick, testId }: FilterBarResetButtonProps) {
  const { formatMessage } = useIntl();
  const { filters, nonDefaultFiltersAreApplied } = useFilter();
  if (filters.length === 0 && !isForced) return null;
  return (
    <Button
      variant="flat"
      size="small"
      disabled={!nonDefaultFiltersAreApplied && !isForced}
      onClick={onClick}
      testId={testId}
    >
      {formatMessage(messages.resetAll)}
    </Button>
  );
}
