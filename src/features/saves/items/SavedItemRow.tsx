import { useIntl } from 'react-intl';
import { useItemDetailNavigation } from '@/domain/listing/useItemDetailNavigation';
import { Box } from '@/kit/core/Box';
import { IconButton } from '@/kit/core/IconButton';
import { Image } from '@/kit/core/Image';
import { DeleteOutlined } from '@/kit/core/icons/DeleteOutlined';
import { ListItem, ListItemContent } from '@/kit/core/list/ListItem';
import { Swipeable } from '@/kit/core/swipeable/Swipeable';
import { SwipeableAction } from '@/kit/core/swipeable/SwipeableAction';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { FavoritesRoute } from '@/navigation/routes/search';
import { useOnFocus } from '@/navigation/useOnFocus';
import { useCloseOnBlur } from '../useCloseOnBlur';
import { useFavoritesAnalytics } from '../useFavoritesAnalytics';
import { itemsMessages as messages } from './items.messages';
import type { SavedItem } from './useSavedItems';

interface SavedItemRowProps {
  item: SavedItem;
  /** Position of the row in its list. */
  index: number;
  onDelete: (item: SavedItem) => void;
}

const statusMessages = { Available: undefined, Sold: messages.sold, Archived: messages.archived };

export function SavedItemRow({ item, index, onDelete }: SavedItemRowProps) {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const { navigateToItemDetail } = useItemDetailNavigation();
  const analytics = useFavoritesAnalytics();
  const swipeable = useCloseOnBlur(item.listingId);
  useOnFocus(analytics.logItemDetailButtonShowEvent);
  const { listingId, title, price, imageUrl, status } = item;
  const statusMessage = statusMessages[status];

  function open() {
    analytics.logItemDetailButtonClickEvent();
    navigateToItemDetail({ listingId, originScreenName: FavoritesRoute.SavedItems });
  }

  return (
    <Swipeable
      ref={swipeable}
      renderRightActions={() => (
        <SwipeableAction
          variant="destructive"
          onClick={() => {
            analytics.logDeleteInDeleteItemDialogButtonClickEvent();
            onDelete(item);
          }}
          testId={`SavedItemsSwipeableAction.${index}`}
        >
          {formatMessage(messages.deleteBtn)}
        </SwipeableAction>
      )}
    >
      <Box cx={styles.row}>
        <ListItem onClick={open} cx={styles.item}>
          <Box cx={styles.picture}>
            <Image src={imageUrl} cx={styles.image} />
            {statusMessage && (
              <Box cx={styles.status}>
                <Text variant="tertiaryBody1" align="center" noWrap cx={styles.statusText}>
                  {formatMessage(statusMessage)}
                </Text>
              </Box>
            )}
          </Box>
          <ListItemContent>
            <Text variant="primaryBody1" noWrap>
              {title}
            </Text>
            {price !== '' && (
              <Text variant="secondaryBody2" color="secondary">
                {price}
              </Text>
            )}
          </ListItemContent>
        </ListItem>
        <IconButton
          aria-label={formatMessage(messages.deleteItem, { title })}
          hitSlop={16}
          onClick={() => {
            analytics.logDeleteButtonClickEvent();
            onDelete(item);
          }}
        >
          <DeleteOutlined />
        </IconButton>
      </Box>
    </Swipeable>
  );
}

const useStyles = makeStyles(({ palette, spacing, shape }) => ({
  row: { flexDirection: 'row', alignItems: 'center', paddingRight: spacing(1) },
  item: { flex: 1 },
  picture: { width: 72, height: 72, borderRadius: shape.borderRadius, overflow: 'hidden' },
  image: { width: '100%', height: '100%' },
  status: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    backgroundColor: palette.background.overlay,
  },
  statusText: { color: palette.common.alwaysLight },
}));
