import type { Ref } from 'react';
import { useIntl } from 'react-intl';
import type { ViewInstance } from 'react-native';
import { Box } from '@/kit/core/Box';
import { Image } from '@/kit/core/Image';
import { Pill } from '@/kit/core/Pill';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { SavesRow } from './SavesRow';
import type { Picture } from './savedList';
import { savesMessages as messages } from './saves.messages';

export interface SavedItem {
  id: string;
  title: string;
  image: Picture;
  sold: boolean;
}

export interface SavedItemsListProps {
  items: readonly SavedItem[];
  onSelected: (item: SavedItem) => void;
  /** Null for items that can't be taken away. */
  onDelete: ((item: SavedItem) => void) | null;
  testId?: string;
  ref?: Ref<ViewInstance>;
}

/** What is saved in a list. */
export function SavedItemsList({ items, onSelected, onDelete, testId, ref }: SavedItemsListProps) {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const sold = formatMessage(messages.sold);
  return (
    <Box ref={ref} testId={testId}>
      {items.map((item) => (
        <SavesRow
          key={item.id}
          label={item.sold ? `${sold} ${item.title}` : item.title}
          title={item.title}
          picture={
            <>
              <Image src={item.image.src} variant="rounded" cx={styles.image} />
              {item.sold && (
                <Pill aria-hidden label={sold} variant="tertiary" size="small" cx={styles.sold} />
              )}
            </>
          }
          onSelect={() => onSelected(item)}
          onDelete={onDelete ? () => onDelete(item) : undefined}
        />
      ))}
    </Box>
  );
}

const useStyles = makeStyles(() => ({
  image: { width: '100%', height: '100%' },
  sold: { position: 'absolute', alignSelf: 'center' },
}));
