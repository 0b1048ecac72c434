import { useIntl } from 'react-intl';
import { Box } from '@/kit/core/Box';
import { Image } from '@/kit/core/Image';
import { BuyingOutlined } from '@/kit/core/icons/BuyingOutlined';
import { ChevronRightOutlined } from '@/kit/core/icons/ChevronRightOutlined';
import { HeartOutlined } from '@/kit/core/icons/HeartOutlined';
import { ListItem, ListItemContent } from '@/kit/core/list/ListItem';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { useTheme } from '@/kit/core/theme/useTheme';
import type { SavedListItem } from '@/navigation/routes/search';
import { listsMessages as messages } from './lists.messages';

interface SavedListSummaryProps {
  list: SavedListItem;
  onClick: () => void;
  testId?: string;
}

/** A list of saved items in one line, which opens it. */
export function SavedListSummary({ list, onClick, testId }: SavedListSummaryProps) {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const { name, itemCount, imageUrl } = list;
  return (
    <ListItem onClick={onClick} testId={testId}>
      <Box cx={styles.picture}>
        {imageUrl ? <Image src={imageUrl} cx={styles.image} /> : <ListIcon {...list} />}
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

const useStyles = makeStyles(({ shape }) => ({
  picture: { width: 72, height: 72, alignItems: 'center', justifyContent: 'center' },
  image: { width: '100%', height: '100%', borderRadius: shape.borderRadius },
  icon: { width: 48, height: 48 },
}));
