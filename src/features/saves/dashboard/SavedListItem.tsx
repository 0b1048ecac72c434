import { useIntl } from 'react-intl';
import { LDAnalyticsSavedItems } from '@/analytics/LDAnalyticsSavedItems';
import { SavedItemsScreenElement } from '@/analytics/savedItemsNames';
import { AnalyticsActionType } from '@/analytics/uiEvent';
import { useLogOnce } from '@/analytics/useLogOnce';
import { Box } from '@/kit/core/Box';
import { Link } from '@/kit/core/Link';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { LDNavigation } from '@/navigation/LDNavigation';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import type { SavedListItem as SavedList } from '@/navigation/routes/search';
import { listsMessages as messages } from '../lists/lists.messages';
import { SavedListSummary } from '../lists/SavedListSummary';
import { useDeleteSavedList } from '../lists/useDeleteSavedList';

const { Click, Show } = AnalyticsActionType;
const { CancelInDeleteListDialogue, DeleteInDeleteListDialogue, DeleteListDialogue } =
  SavedItemsScreenElement;
const {
  logSavedItemDashboardButtonEvent: logButton,
  logSavedItemDashboardDialogEvent: logDialog,
  logSavedItemDashboardListItemEvent: logRow,
} = LDAnalyticsSavedItems;

const log = {
  shown: () => logDialog(Show, DeleteListDialogue),
  confirmed: () => logDialog(Click, DeleteInDeleteListDialogue),
  cancelled: () => logButton(Click, CancelInDeleteListDialogue),
};

/** A list on the dashboard. All but the one that everybody has can be deleted. */
export function SavedListItem({ list }: { list: SavedList }) {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const { id, name, isQuickSave } = list;
  const deleteList = useDeleteSavedList(list, { log });
  useLogOnce(() => logRow(Show, id), id);

  function open() {
    logRow(Click, id);
    const savedList = { savedListId: id, savedListName: name, isQuickSave };
    LDNavigation.navigateToRoute(LDNavigableRoute.SavedListings, { savedList });
  }
  function askToDelete() {
    logButton(Click, DeleteListDialogue);
    deleteList();
  }
  return (
    <Box>
      <SavedListSummary list={list} onClick={open} />
      {!isQuickSave && (
        <Link
          variant="secondaryBody2"
          aria-label={formatMessage(messages.deleteNamed, { name })}
          onClick={askToDelete}
          cx={styles.delete}
        >
          {formatMessage(messages.delete)}
        </Link>
      )}
    </Box>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  /** Below the texts of the row, which stand beside its picture. */
  delete: { alignSelf: 'flex-start', marginLeft: spacing(13) },
}));
