import { useIntl } from 'react-intl';
import { LDAnalyticsSavedItems } from '@/analytics/LDAnalyticsSavedItems';
import { SavedItemsScreenElement } from '@/analytics/savedItemsNames';
import { AnalyticsActionType } from '@/analytics/uiEvent';
import { useLogOnce } from '@/analytics/useLogOnce';
import { LDScreen } from '@/frame/LDScreen';
import { TitledHeader } from '@/frame/TitledHeader';
import { Button } from '@/kit/core/Button';
import { Divider } from '@/kit/core/Divider';
import { PlusOutlined } from '@/kit/core/icons/PlusOutlined';
import { FastList } from '@/kit/core/list/FastList';
import { Spinner } from '@/kit/core/Spinner';
import { LDNavigation } from '@/navigation/LDNavigation';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import { listsMessages } from '../lists/lists.messages';
import { SavesScreenErrorState } from '../lists/SavesScreenErrorState';
import { useSavedLists } from '../lists/useSavedLists';
import { dashboardMessages as messages } from './dashboard.messages';
import { SavedListItem } from './SavedListItem';

const { Click, Show } = AnalyticsActionType;
const { Back, CreateList } = SavedItemsScreenElement;
const { logSavedItemDashboardButtonEvent: log, logSavedItemDashboardDialogEvent: logDialog } =
  LDAnalyticsSavedItems;

/** All lists of saved items on a page of their own, as older versions had them. */
export function SavedListsScreen() {
  const { formatMessage } = useIntl();
  const { loading, data, error, handleRefetch, isRefreshing } = useSavedLists();
  useLogOnce(() => {
    log(Show, Back);
    log(Show, CreateList);
  }, !loading);

  function goBack() {
    log(Click, Back);
    LDNavigation.goBack();
  }
  function createList() {
    log(Click, CreateList);
    LDNavigation.navigateToRoute(LDNavigableRoute.CreateSavedListModel, {
      logButtonEvent: log,
      logDialogEvent: logDialog,
    });
  }

  return (
    <LDScreen screenName="SavedListsScreen">
      <TitledHeader title={formatMessage(messages.title)} goBack={goBack} testId="saved-lists-screen" />
      {Boolean(error) && <SavesScreenErrorState error={error} onRetry={handleRefetch} />}
      {loading && <Spinner cx={{ flex: 1 }} />}
      {!error && !loading && (
        <>
          <Button
            variant="flat"
            startIcon={PlusOutlined}
            onClick={createList}
            cx={{ alignSelf: 'flex-start' }}
          >
            {formatMessage(listsMessages.createList)}
          </Button>
          <Divider />
          <FastList
            data={data}
            keyExtractor={({ id }) => id}
            renderItem={({ item }) => <SavedListItem list={item} />}
            refreshing={isRefreshing}
            onRefresh={handleRefetch}
          />
        </>
      )}
    </LDScreen>
  );
}
