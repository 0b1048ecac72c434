import { useIntl } from 'react-intl';
import { LDAnalyticsSavedItems } from '@/analytics/LDAnalyticsSavedItems';
import { SavedItemsScreenElement } from '@/analytics/savedItemsNames';
import { AnalyticsActionType } from '@/analytics/uiEvent';
import { Box } from '@/kit/core/Box';
import { Button } from '@/kit/core/Button';
import { Divider } from '@/kit/core/Divider';
import { ErrorState } from '@/kit/core/error/ErrorState';
import { PlusOutlined } from '@/kit/core/icons/PlusOutlined';
import { Spinner } from '@/kit/core/Spinner';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { LDNavigation } from '@/navigation/LDNavigation';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import { ListingSavedListItem } from './ListingSavedListItem';
import { sheetMessages as messages } from './sheet.messages';
import type { useListMembership } from './useListMembership';

const { logSavedToListButtonEvent, logSavedToListDialogEvent } = LDAnalyticsSavedItems;
const { Click, Show } = AnalyticsActionType;

type SaveToListsProps = ReturnType<typeof useListMembership>;

export function SaveToLists({ lists, error, refetch, refresh, isRefreshing, choose }: SaveToListsProps) {
  const { formatMessage } = useIntl();
  const styles = useStyles();

  function createList() {
    logSavedToListButtonEvent(Click, SavedItemsScreenElement.CreateList);
    LDNavigation.navigateToRoute(LDNavigableRoute.CreateSavedListScreen, {
      handleLeftButtonClick: () =>
        logSavedToListButtonEvent(Click, SavedItemsScreenElement.CloseInCreateListDialogue),
      logButtonEvent: logSavedToListButtonEvent,
      logDialogEvent: logSavedToListDialogEvent,
      // Only the next answer knows the new list's id. It comes before the form goes, so that the list is there by then.
      onListUpdated: refetch,
    });
  }

  if (!lists && error) {
    const retry = {
      label: formatMessage(messages.retry),
      isRetry: true,
      onPress: refresh,
      loading: isRefreshing,
    };
    return <ErrorState error={error} actions={[retry]} />;
  }
  if (!lists) return <Spinner cx={styles.loading} />;
  return (
    <Box>
      {lists.map(({ savedList, itemSaved }) => (
        <ListingSavedListItem
          key={savedList.id}
          savedList={savedList}
          itemSaved={itemSaved}
          tapHandler={(isSaved, { id }) => {
            logSavedToListButtonEvent(Click, id);
            choose(id, !isSaved);
          }}
          handleOnShow={({ id }) => logSavedToListButtonEvent(Show, id)}
        />
      ))}
      <Divider />
      <Button variant="flat" startIcon={PlusOutlined} onClick={createList} cx={styles.create}>
        {formatMessage(messages.createList)}
      </Button>
    </Box>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  loading: { height: 160 },
  create: { alignSelf: 'flex-start', marginVertical: spacing(1) },
}));
