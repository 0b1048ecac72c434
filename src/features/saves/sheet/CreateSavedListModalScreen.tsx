import { SavedItemsScreenElement } from '@/analytics/savedItemsNames';
import { AnalyticsActionType } from '@/analytics/uiEvent';
import { useLogOnce } from '@/analytics/useLogOnce';
import type { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import type { ParamsOf } from '@/navigation/routes/route';
import { useRouteParams } from '@/navigation/useRouteParams';
import { SavedListSheet } from './SavedListSheet';

const ignore = () => undefined;

/** A sheet that makes a list of saved items, or gives one another name. It does without parameters, as from a link. */
export function CreateSavedListModalScreen() {
  const {
    title,
    logButtonEvent = ignore,
    logDialogEvent = ignore,
    ...list
  } = useRouteParams<ParamsOf<typeof LDNavigableRoute.CreateSavedListModel>>();
  const log = (action: AnalyticsActionType) =>
    logButtonEvent(action, SavedItemsScreenElement.CancelInRenameDialogue);
  useLogOnce(() => log(AnalyticsActionType.Show));
  return (
    <SavedListSheet
      name="CreateSavedListModalScreen"
      title={title}
      form={{ ...list, logButtonEvent, logDialogEvent }}
      onClosePress={() => log(AnalyticsActionType.Click)}
    />
  );
}
