import { useIntl } from 'react-intl';
import { Box } from '@/kit/core/Box';
import { IconButton } from '@/kit/core/IconButton';
import { DeleteOutlined } from '@/kit/core/icons/DeleteOutlined';
import { Swipeable } from '@/kit/core/swipeable/Swipeable';
import { SwipeableAction } from '@/kit/core/swipeable/SwipeableAction';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import type { SavedListItem } from '@/navigation/routes/search';
import { useOnFocus } from '@/navigation/useOnFocus';
import { useCloseOnBlur } from '../useCloseOnBlur';
import { useFavoritesAnalytics } from '../useFavoritesAnalytics';
import { useFavoritesNavigation } from '../useFavoritesNavigation';
import { listsMessages as messages } from './lists.messages';
import { SavedListSummary } from './SavedListSummary';
import { useDeleteSavedList } from './useDeleteSavedList';

interface SavedListRowProps {
  item: SavedListItem;
  /** Position of the row in its list. */
  index: number;
}

export function SavedListRow({ item, index }: SavedListRowProps) {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const deleteList = useDeleteSavedList(item);
  const swipeable = useCloseOnBlur(item.id);
  const content = <SavedListContent item={item} index={index} />;
  if (item.isQuickSave) return content;
  return (
    <Swipeable
      ref={swipeable}
      renderRightActions={() => (
        <SwipeableAction
          variant="destructive"
          onClick={deleteList}
          testId={`SavedListRowSwipeableAction.${index}`}
        >
          {formatMessage(messages.delete)}
        </SwipeableAction>
      )}
    >
      <Box cx={styles.row}>
        <Box cx={styles.item}>{content}</Box>
        <IconButton
          aria-label={formatMessage(messages.deleteNamed, { name: item.name })}
          hitSlop={16}
          onClick={deleteList}
        >
          <DeleteOutlined />
        </IconButton>
      </Box>
    </Swipeable>
  );
}

function SavedListContent({ item, index }: SavedListRowProps) {
  const { navigateToSavedList } = useFavoritesNavigation();
  const { logListItemClickEvent, logListItemShowEvent } = useFavoritesAnalytics();
  useOnFocus(logListItemShowEvent);

  function open() {
    logListItemClickEvent();
    navigateToSavedList(item);
  }

  return <SavedListSummary list={item} onClick={open} testId={`SavedListRowButton.${index}`} />;
}

const useStyles = makeStyles(({ spacing }) => ({
  row: { flexDirection: 'row', alignItems: 'center', paddingRight: spacing(1) },
  item: { flex: 1 },
}));
