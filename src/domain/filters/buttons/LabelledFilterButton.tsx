import { useIntl } from 'react-intl';
import { useFirstTimeFiltersHighlight } from '@/domain/jobs/useFirstTimeFiltersHighlight';
import { Button } from '@/kit/core/Button';
import { FeatureHighlightElement } from '@/kit/core/highlight/FeatureHighlightElement';
import { FilterOutlined } from '@/kit/core/icons/FilterOutlined';
import { filterButtonMessages as messages } from './buttons.messages';
import type { FilterSortButtonProps } from './SortButton';

interface LabelledFilterButtonProps extends FilterSortButtonProps {
  /** The button is active: the feed is narrowed by something. */
  isActive: boolean;
  onClick: () => void;
}

/** The filter button in words, pointed out the first time. */
export function LabelledFilterButton({ isActive, onClick, testId, ...props }: LabelledFilterButtonProps) {
  const { formatMessage } = useIntl();
  const { ready } = useFirstTimeFiltersHighlight();
  return (
    <FeatureHighlightElement
      ready={ready}
      animatedBorderProps={{ borderRadius: 24, borderWidth: 4 }}
      infoBoxProps={{
        content: formatMessage(messages.highlight),
        position: 'bottom',
        alignment: 'right',
        margin: 24,
      }}
      testId={testId && `${testId}.featureHighlight`}
    >
      <Button
        {...props}
        size="small"
        variant={isActive ? 'primary' : 'tertiary'}
        startIcon={FilterOutlined}
        onClick={onClick}
        testId={testId}
      >
        {formatMessage(messages.filters)}
      </Button>
    </FeatureHighlightElement>
  );
}
