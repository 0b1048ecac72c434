import { useIntl } from 'react-intl';
import { useAndroidBackButton } from '@/frame/useAndroidBackButton';
import { usePresentError } from '@/frame/usePresentError';
import { Box } from '@/kit/core/Box';
import { Button } from '@/kit/core/Button';
import { commonActions } from '@/kit/core/dialog/commonActions.messages';
import { useDialog } from '@/kit/core/dialog/DialogProvider';
import { ChoiceRow } from '@/kit/core/form/Choice';
import { useChangeAnnouncement } from '@/kit/core/hooks/useChangeAnnouncement';
import { useSingleAction } from '@/kit/core/hooks/useSingleAction';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { Tick } from '@/kit/native/row/Tick';
import { useMyListingsListItemCta } from '../actions/useMyListingsListItemCta';
import type { MyListing } from '../data/MyListingsDataContext';
import { rowMessages } from '../list/row.messages';
import { useMyListingsAnalytics } from '../useMyListingsAnalytics';
import {
  editMessages as messages,
  partlyArchivedMessage,
  partlyUnarchivedMessage,
  selectedMessage,
} from './edit.messages';
import { useMyListingsEdit } from './MyListingsEditProvider';

interface MyListingsEditActionsProps {
  /** Listings that are loaded. */
  listings: readonly MyListing[];
  isArchived: boolean;
}

/** Buttons above the list while the seller chooses; they act on the ticked listings. */
export function MyListingsEditActions({ listings, isArchived }: MyListingsEditActionsProps) {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const { selectedListings, selectListings, endEditMode } = useMyListingsEdit();
  const { logEditSelectAllClicked, logEditArchiveClicked, logEditUnarchiveClicked } =
    useMyListingsAnalytics();
  const { run: changeSelected, loading } = useChangeSelected(isArchived);
  const count = selectedListings.length;
  const countText = formatMessage(selectedMessage, { count });
  useChangeAnnouncement(countText);
  const isAllSelected = listings.length > 0 && count === listings.length;

  useAndroidBackButton(() => {
    endEditMode();
    return true;
  });

  return (
    <Box cx={styles.root}>
      <ChoiceRow
        role="checkbox"
        aria-label={formatMessage(messages.selectAll)}
        checked={isAllSelected}
        value={!isAllSelected}
        onChange={() => {
          logEditSelectAllClicked();
          selectListings(isAllSelected ? [] : listings.map(({ listingId }) => listingId));
        }}
      >
        <Tick isSelected={isAllSelected} />
        <Text>{countText}</Text>
      </ChoiceRow>
      <Button
        variant="primary"
        size="small"
        disabled={count === 0}
        loading={loading}
        onClick={() => {
          if (isArchived) logEditUnarchiveClicked();
          else logEditArchiveClicked();
          changeSelected();
        }}
      >
        {formatMessage(isArchived ? rowMessages.unarchive : rowMessages.archive)}
      </Button>
    </Box>
  );
}

/** Leaves ticked what the server hasn't changed, so that another press goes on there. */
function useChangeSelected(isArchived: boolean) {
  const { formatMessage } = useIntl();
  const { selectedListings, selectListings, endEditMode } = useMyListingsEdit();
  const { handleBulkArchive, handleBulkUnarchive } = useMyListingsListItemCta();
  const { openAcknowledgeDialog } = useDialog();
  const presentError = usePresentError();

  return useSingleAction(async () => {
    const ids = selectedListings.map(({ id }) => id);
    const change = isArchived ? handleBulkUnarchive : handleBulkArchive;
    let done = 0;
    try {
      await change(ids, (batch) => {
        done += batch.length;
        selectListings(ids.slice(done));
      });
      endEditMode();
    } catch (error) {
      if (done === 0) {
        presentError({ error });
        return;
      }
      const title = isArchived ? partlyUnarchivedMessage : partlyArchivedMessage;
      openAcknowledgeDialog({
        title: formatMessage(title, { done, all: ids.length }),
        description: formatMessage(messages.othersLeft),
        action: { label: formatMessage(commonActions.gotIt) },
      });
    }
  });
}

const useStyles = makeStyles(({ spacing }) => ({
  root: {
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: spacing(2),
  },
}));
