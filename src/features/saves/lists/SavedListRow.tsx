import { useIntl } from 'react-intl';
import { Box } from '@/kit/core/Box';
import { IconButton } from '@/kit/core/IconButton';
import { Image } from '@/kit/core/Image';
import { BuyingOutlined } from '@/kit/core/icons/BuyingOutlined';
import { ChevronRightOutlined } from '@/kit/core/icons/ChevronRightOutlined';
import { DeleteOutlined } from '@/kit/core/icons/DeleteOutlined';
import { HeartOutlined } from '@/kit/core/icons/HeartOutlined';
import { ListItem, ListItemContent } from '@/kit/core/list/ListItem';
import { Swipeable } from '@/kit/core/swipeable/Swipeable';
import { SwipeableAction } from '@/kit/core/swipeable/SwipeableAction';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { useTheme } from '@/kit/core/theme/useTheme';
import type { SavedListItem } from '@/navigation/routes/search';
import { useOnFocus } from '@/navigation/useOnFocus';
import { useCloseOnBlur } from '../useCloseOnBlur';
import { useFavoritesAnalytics } from '../useFavoritesAnalytics';
import { useFavoritesNavigation } from '../useFavoritesNavigation';
import { listsMessages as messages } from './lists.messages';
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
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const { navigateToSavedList } = useFavoritesNavigation();
  const { logListItemClickEvent, logListItemShowEvent } = useFavoritesAnalytics();
  const { name, itemCount, imageUrl } = item;
  useOnFocus(logListItemShowEvent);

  function open() {
    logListItemClickEvent();
    navigateToSavedList(item);
  }

  return (
    <ListItem onClick={open} testId={`SavedListRowButton.${index}`}>
      <Box cx={styles.picture}>
        {imageUrl ? <Image src={imageUrl} cx={styles.image} /> : <ListIcon {...item} />}
      </Box>
      <ListItemContent>
        <Text variant="primaryBody1" noWrap>
          {name}
        </Text>
        <Text variant="secondaryBody2" color="secondary">
          {formatMessage(messages.count, { count: itemCount })}
        </Text>
      </ListItemContent>
      <ChevronRightOutlined color="secondary" />
    </ListItem>
  );
}

function ListIcon({ isQuickSave, itemCount }: SavedListItem) {
  const styles = useStyles();
  const { paintbrushRed } = useTheme().palette.common;
  return isQuickSave && itemCount === 0 ? (
    <HeartOutlined cx={styles.icon} htmlColor={paintbrushRed} />
  ) : (
    <BuyingOutlined cx={styles.icon} />
  );
}

const useStyles = makeStyles(({ spacing, shape }) => ({
  row: { flexDirection: 'row', alignItems: 'center', paddingRight: spacing(1) },
  item: { flex: 1 },
  picture: { width: 72, height: 72, alignItems: 'center', justifyContent: 'center' },
  image: { width: '100%', height: '100%', borderRadius: shape.borderRadius },
  icon: { width: 48, height: 48 },
}));
