import { useIntl } from 'react-intl';
import { Box } from '@/kit/core/Box';
import { IconButton } from '@/kit/core/IconButton';
import { DeleteOutlined } from '@/kit/core/icons/DeleteOutlined';
import { ListItem, ListItemContent } from '@/kit/core/list/ListItem';
import { Swipeable } from '@/kit/core/swipeable/Swipeable';
import { SwipeableAction } from '@/kit/core/swipeable/SwipeableAction';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { FeedRoute } from '@/navigation/routes/search';
import { useStackNavigation } from '@/navigation/useStackNavigation';
import { useCloseOnBlur } from '../useCloseOnBlur';
import { searchesMessages as messages } from './searches.messages';
import { type CreateExternalCacheUpdater, useDeleteSavedSearch } from './useDeleteSavedSearch';
import type { SavedSearch } from './useSavedSearches';

interface SavedSearchRowProps {
  item: SavedSearch;
  /** Position of the row in its list. */
  index: number;
  createExternalCacheUpdater: CreateExternalCacheUpdater;
}

export function SavedSearchRow({ item, index, createExternalCacheUpdater }: SavedSearchRowProps) {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const navigation = useStackNavigation();
  const swipeable = useCloseOnBlur(item.id);
  const deleteSearch = useDeleteSavedSearch(item, createExternalCacheUpdater);
  const { id, title, description, vertical } = item;
  const testId = (element: string) => `SavedSearchListRow${element}.${index}`;

  return (
    <Swipeable
      ref={swipeable}
      renderRightActions={() => (
        <SwipeableAction variant="destructive" onClick={deleteSearch} testId={testId('SwipeableAction')}>
          {formatMessage(messages.delete)}
        </SwipeableAction>
      )}
    >
      <Box cx={styles.row}>
        <ListItem
          onClick={() => navigation.navigate(FeedRoute.SearchAlertFeed, { aid: id, vertical })}
          cx={styles.search}
          testId={testId('Button')}
        >
          <ListItemContent>
            <Text variant="primaryBody1" testId={testId('ButtonTitle')}>
              {title}
            </Text>
            {description !== '' && (
              <Text variant="tertiaryBody2" color="secondary" testId={testId('ButtonDescription')}>
                {description}
              </Text>
            )}
          </ListItemContent>
        </ListItem>
        <IconButton
          aria-label={formatMessage(messages.deleteSearch, { title })}
          hitSlop={16}
          onClick={deleteSearch}
        >
          <DeleteOutlined />
        </IconButton>
      </Box>
    </Swipeable>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  row: { flexDirection: 'row', alignItems: 'center', paddingRight: spacing(1) },
  search: { flex: 1, paddingVertical: spacing(2) },
}));
