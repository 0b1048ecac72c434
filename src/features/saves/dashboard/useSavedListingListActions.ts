import { useIntl } from 'react-intl';
import { LDAnalyticsSavedItems } from '@/analytics/LDAnalyticsSavedItems';
import { SavedItemsScreenElement } from '@/analytics/savedItemsNames';
import { AnalyticsActionType } from '@/analytics/uiEvent';
import { useActionSheet } from '@/frame/useActionSheet';
import { commonActions } from '@/kit/core/dialog/commonActions.messages';
import { LDNavigation } from '@/navigation/LDNavigation';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import { useCloseScreen } from '@/navigation/useCloseScreen';
import { listsMessages } from '../lists/lists.messages';
import { useDeleteSavedList } from '../lists/useDeleteSavedList';
import { dashboardMessages as messages } from './dashboard.messages';

const { Click, Show } = AnalyticsActionType;
const { CancelInMoreDialogue, DeleteInMoreDialogue, MoreDialogue, Rename } = SavedItemsScreenElement;
const { CancelInDeleteListDialogue, DeleteInDeleteListDialogue, DeleteListDialogue, More } =
  SavedItemsScreenElement;
const { logSavedItemsListButtonEvent: logButton, logSavedItemsListDialogEvent: logDialog } =
  LDAnalyticsSavedItems;

const log = {
  shown: () => logDialog(Show, DeleteListDialogue),
  confirmed: () => logButton(Click, DeleteInDeleteListDialogue),
  cancelled: () => logButton(Click, CancelInDeleteListDialogue),
};

/** What people can do with the open list: give it another name, or delete it and leave. */
export function useSavedListingListActions(
  savedListId: string,
  title: string,
  setTitle: (title: string) => void,
) {
  const { formatMessage } = useIntl();
  const { show } = useActionSheet();
  const closeScreen = useCloseScreen();
  const deleteList = useDeleteSavedList({ id: savedListId }, { onSuccess: closeScreen, log });

  const rename = () =>
    LDNavigation.navigateToRoute(LDNavigableRoute.CreateSavedListModel, {
      title: formatMessage(messages.rename),
      savedListId,
      savedListName: title,
      onListUpdated: setTitle,
      logButtonEvent: logButton,
      logDialogEvent: logDialog,
    });

  const choices = [
    { label: formatMessage(messages.rename), element: Rename, run: rename },
    { label: formatMessage(listsMessages.deleteList), element: DeleteInMoreDialogue, run: deleteList },
    { label: formatMessage(commonActions.cancel), element: CancelInMoreDialogue, run: () => {} },
  ];
  function onThreeDotMenuPressed() {
    logButton(Click, More);
    logDialog(Show, MoreDialogue);
    const options = choices.map(({ label }) => label);
    show({ options, destructiveButtonIndex: 1, cancelButtonIndex: 2 }, (index) => {
      const choice = choices[index];
      if (!choice) return;
      logButton(Click, choice.element);
      choice.run();
    });
  }
  return { onThreeDotMenuPressed };
}
