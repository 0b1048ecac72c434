import { useIntl } from 'react-intl';
import { useItemFeedNavigation } from '@/domain/search/useItemFeedNavigation';
import { Button } from '@/kit/core/Button';
import { EmptyState } from '@/kit/core/EmptyState';
import { BuyingOutlined } from '@/kit/core/icons/BuyingOutlined';
import { Spinner } from '@/kit/core/Spinner';
import { useOnFocus } from '@/navigation/useOnFocus';
import { randomUUID } from '@/platform/device/random';
import { useFavoritesAnalytics } from '../useFavoritesAnalytics';
import { itemsMessages as messages } from './items.messages';

/** Notice in place of the items of a list that has none, or not yet. */
export const SavedItemListEmptyState = ({ loading }: { loading: boolean }) =>
  loading ? <Spinner /> : <NoSavedItems />;

function NoSavedItems() {
  const { formatMessage } = useIntl();
  const { logFindAnItemButtonShowEvent, logFindAnItemButtonClickEvent } = useFavoritesAnalytics();
  const { navigateToItemsSearchFeed } = useItemFeedNavigation();
  useOnFocus(logFindAnItemButtonShowEvent);

  function findItem() {
    logFindAnItemButtonClickEvent();
    navigateToItemsSearchFeed(randomUUID());
  }

  return (
    <EmptyState
      testId="SavedItemListEmptyState"
      icon={<BuyingOutlined fontSize="large" />}
      title={formatMessage(messages.emptyTitle)}
      description={formatMessage(messages.emptyDescription)}
      actions={
        <Button variant="primary" onClick={findItem}>
          {formatMessage(messages.findItem)}
        </Button>
      }
    />
  );
}
