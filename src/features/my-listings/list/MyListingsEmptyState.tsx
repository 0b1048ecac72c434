import { useIntl } from 'react-intl';
import { usePostFlowNavigation } from '@/domain/selling/usePostFlowNavigation';
import { Button } from '@/kit/core/Button';
import { EmptyState } from '@/kit/core/EmptyState';
import { PlusOutlined } from '@/kit/core/icons/PlusOutlined';
import { SellerListingsEmptyState } from '@/kit/core/icons/SellerListingsEmptyState';
import { SellingEmptyState } from '@/kit/core/icons/SellingEmptyState';
import { useMyListingsData } from '../data/MyListingsDataContext';
import { useMyListingsAnalytics } from '../useMyListingsAnalytics';
import { emptyStateMessages as messages } from './emptyState.messages';

const TEST_ID = 'MyListingsEmptyState';
const PICTURE = { width: 120, height: 120 };

/** Says why there are no listings, and what to do about it. */
export function MyListingsEmptyState() {
  const { formatMessage } = useIntl();
  const { isArchived, hasFiltersApplied, onReset } = useMyListingsData();
  const { logResetFiltersButtonClicked, logEmptyStatePostButtonClicked } = useMyListingsAnalytics();
  const { navigateToPostFlow } = usePostFlowNavigation();

  if (hasFiltersApplied) {
    const reset = () => {
      logResetFiltersButtonClicked();
      onReset();
    };
    return (
      <EmptyState
        testId={TEST_ID}
        icon={<SellerListingsEmptyState cx={PICTURE} />}
        title={formatMessage(messages.filteredTitle)}
        description={formatMessage(messages.filteredDescription)}
        actions={
          <Button variant="primary" fullWidth onClick={reset}>
            {formatMessage(messages.resetFilters)}
          </Button>
        }
      />
    );
  }
  if (isArchived) {
    return (
      <EmptyState
        testId={TEST_ID}
        icon={<SellerListingsEmptyState cx={PICTURE} />}
        title={formatMessage(messages.archiveTitle)}
        description={formatMessage(messages.archiveDescription)}
      />
    );
  }
  const post = () => {
    logEmptyStatePostButtonClicked();
    navigateToPostFlow();
  };
  return (
    <EmptyState
      testId={TEST_ID}
      icon={<SellingEmptyState cx={PICTURE} />}
      title={formatMessage(messages.activeTitle)}
      description={formatMessage(messages.activeDescription)}
      actions={
        <Button variant="primary" fullWidth startIcon={PlusOutlined} onClick={post}>
          {formatMessage(messages.post)}
        </Button>
      }
    />
  );
}
