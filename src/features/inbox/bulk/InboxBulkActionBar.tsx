import { useIntl } from 'react-intl';
import { AlertTabType, InboxElementName, MessagesElementName } from '@/analytics/inboxNames';
import { AnalyticsActionType, AnalyticsElementType } from '@/analytics/uiEvent';
import { Box } from '@/kit/core/Box';
import { Button } from '@/kit/core/Button';
import { ChoiceRow } from '@/kit/core/form/Choice';
import { EditOutlined } from '@/kit/core/icons/EditOutlined';
import { SortBars } from '@/kit/core/icons/SortBars';
import { useScreen } from '@/kit/core/screen/ScreenContext';
import type { Cx } from '@/kit/core/theme/cx';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { useTheme } from '@/kit/core/theme/useTheme';
import { Tick } from '@/kit/native/row/Tick';
import { LDNavigation } from '@/navigation/LDNavigation';
import { NotificationsRoute } from '@/navigation/routes/messages';
import { useInboxState } from '../state/InboxStateContext';
import { isAlert } from '../state/inboxRows';
import { useInboxAnalytics } from '../useInboxAnalytics';
import { bulkMessages as messages, sortMessage } from './bulk.messages';
import { useBulkActions } from './useBulkActions';

/** Stands above a list whose rows can be chosen, and acts on those that are. */
export function InboxBulkActionBar({ cx }: { cx?: Cx }) {
  const styles = useStyles();
  const { inboxRows, isEditing, selectedGroupOption } = useInboxState();
  if (!inboxRows?.length || selectedGroupOption) return null;
  return <Box cx={[styles.bar, cx]}>{isEditing ? <ChoiceActions /> : <ListActions />}</Box>;
}

function useTrackClick() {
  const { name } = useScreen();
  const { logUIEvent } = useInboxAnalytics();
  return (elementName: string) =>
    logUIEvent({
      alertType: name === NotificationsRoute.Notifications ? AlertTabType.NOTIFICATION : AlertTabType.MESSAGE,
      elementName,
      elementType: AnalyticsElementType.Button,
      actionType: AnalyticsActionType.Click,
    });
}

function ListActions() {
  const styles = useStyles();
  const { formatMessage } = useIntl();
  const { palette } = useTheme();
  const { name } = useScreen();
  const trackClick = useTrackClick();
  const { setIsEditing, inboxSortOptions, selectedSortOption, updateDisplayOption } = useInboxState();
  const sortLabel = name === NotificationsRoute.Inbox ? selectedSortOption?.label : undefined;

  function edit() {
    trackClick(InboxElementName.Edit);
    setIsEditing(true);
  }

  function chooseOrder() {
    trackClick(MessagesElementName.Sort);
    LDNavigation.navigateToRoute(NotificationsRoute.InboxSortOptions, {
      inboxSortOptions,
      selectedSortOption,
      updateInboxSortOption: (optionKey: string) => updateDisplayOption('sortOption', optionKey),
    });
  }

  return (
    <>
      <Button
        variant="flat"
        size="small"
        startIcon={EditOutlined}
        labelProps={{ cx: { color: palette.text.primary } }}
        onClick={edit}
        cx={styles.first}
      >
        {formatMessage(messages.edit)}
      </Button>
      {sortLabel && (
        <Button variant="flat" size="small" startIcon={SortBars} onClick={chooseOrder} cx={styles.last}>
          {formatMessage(sortMessage, { selectedSortOptionLabel: sortLabel })}
        </Button>
      )}
    </>
  );
}

function ChoiceActions() {
  const styles = useStyles();
  const { formatMessage } = useIntl();
  const trackClick = useTrackClick();
  const { inboxRows = [], inboxPinnedAlerts = [], selectedAlertIds, ...state } = useInboxState();
  const { deleteSelected, isDeleting, updateRead, isUpdating } = useBulkActions();

  const alerts = inboxRows.filter(isAlert);
  const isAllSelected = alerts.length > 0 && alerts.every(({ id }) => selectedAlertIds.includes(id));
  const isNoneSelected = selectedAlertIds.length === 0;
  const readIds = [...alerts, ...inboxPinnedAlerts].filter(({ read }) => read).map(({ id }) => id);
  const hasUnread = selectedAlertIds.some((id) => !readIds.includes(id));

  return (
    <>
      <ChoiceRow
        role="checkbox"
        aria-label={formatMessage(messages.selectAll)}
        checked={isAllSelected}
        disabled={alerts.length === 0}
        value={!isAllSelected}
        onChange={() => state.setSelectedAlertIds(isAllSelected ? [] : alerts.map(({ id }) => id))}
        cx={styles.all}
      >
        <Tick isSelected={isAllSelected} />
      </ChoiceRow>
      <Button
        variant="primary"
        size="small"
        loading={isDeleting}
        disabled={isNoneSelected}
        onClick={() => {
          trackClick(InboxElementName.Delete);
          deleteSelected();
        }}
      >
        {formatMessage(messages.delete)}
      </Button>
      <Button
        variant="primary"
        size="small"
        loading={isUpdating}
        disabled={isNoneSelected}
        onClick={() => updateRead(hasUnread || isNoneSelected)}
      >
        {formatMessage(hasUnread || isNoneSelected ? messages.markRead : messages.markUnread)}
      </Button>
      <Button variant="flat" size="small" onClick={() => state.setIsEditing(false)} cx={styles.last}>
        {formatMessage(isNoneSelected ? messages.done : messages.cancel)}
      </Button>
    </>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  bar: {
    minHeight: 48,
    flexDirection: 'row',
    // Large texts need a second line, or the way out would lie beside the screen.
    flexWrap: 'wrap',
    alignItems: 'center',
    alignContent: 'center',
    gap: spacing(1),
    paddingLeft: spacing(2),
    // The labels of its outer buttons end at the gutter, not their touch areas.
    paddingRight: spacing(0.5),
  },
  first: { marginLeft: -spacing(1.5) },
  last: { marginLeft: 'auto' },
  /** The touch area, not the box in it, reaches to the first button. */
  all: { minWidth: 40 },
}));
