import { useLogOnce } from '@/analytics/useLogOnce';
import type { SavedListsWithListingIdStatusQuery } from '@/graphql/generated/saved-lists';
import { Box } from '@/kit/core/Box';
import { Image } from '@/kit/core/Image';
import { CheckOutlined } from '@/kit/core/icons/CheckOutlined';
import { HeartOutlined } from '@/kit/core/icons/HeartOutlined';
import { List } from '@/kit/core/icons/List';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { Clickable } from '@/kit/native/click/Clickable';

type Entry = NonNullable<SavedListsWithListingIdStatusQuery['savedListsWithListingIdStatus']>[number];

export type SheetList = NonNullable<Entry['savedList']>;

interface ListingSavedListItemProps {
  savedList: SheetList;
  /** The listing is in this list. */
  itemSaved: boolean;
  tapHandler: (itemSaved: boolean, savedList: SheetList) => void;
  handleOnShow: (savedList: SheetList) => void;
}

/** One of the lists into which a listing can be put. */
export function ListingSavedListItem({
  savedList,
  itemSaved,
  tapHandler,
  handleOnShow,
}: ListingSavedListItemProps) {
  const styles = useStyles();
  const { id, name, photo, isQuickSave } = savedList;
  useLogOnce(() => handleOnShow(savedList), id);
  const Icon = isQuickSave ? HeartOutlined : List;
  return (
    <Clickable
      role="checkbox"
      aria-checked={itemSaved}
      accessibilityLabel={name ?? undefined}
      onClick={() => tapHandler(itemSaved, savedList)}
      style={styles.row}
    >
      {photo ? <Image src={photo} cx={styles.photo} /> : <Icon />}
      <Text noWrap cx={styles.name}>
        {name}
      </Text>
      <Box cx={!itemSaved && styles.hidden}>
        <CheckOutlined color="primary" />
      </Box>
    </Clickable>
  );
}

const useStyles = makeStyles(({ spacing, shape, touchTarget }) => ({
  row: {
    minHeight: touchTarget + 8,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing(2),
    paddingHorizontal: spacing(2),
    // The sheet would cut off a ring around the row.
    outlineOffset: -2,
  },
  photo: { width: 24, height: 24, borderRadius: shape.borderRadiusSmall },
  name: { flex: 1 },
  hidden: { opacity: 0 },
}));
