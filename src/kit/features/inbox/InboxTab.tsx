import { type ComponentType, Fragment, type Ref, useState } from 'react';
import { ScrollView, useWindowDimensions, type ViewInstance } from 'react-native';
import { Box } from '@/kit/core/Box';
import { Button } from '@/kit/core/Button';
import { Divider } from '@/kit/core/Divider';
import { Checkbox } from '@/kit/core/form/Choice';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { useTheme } from '@/kit/core/theme/useTheme';
import { type InboxEntry, InboxItem } from './InboxItem';

export type InboxTabKind = 'messages' | 'notifications';

export interface InboxTabProps {
  id: string;
  tab: InboxTabKind;
  items: readonly InboxEntry[];
  /** The small form, in a dropdown. */
  isDropdown?: boolean;
  /** Lets people choose entries, to delete them. */
  showCheckbox?: boolean;
  onItemClick?: (item: InboxEntry) => void;
  onDelete?: (items: InboxEntry[]) => void;
  /** Stands at the end of the row with "Delete". */
  RightAction?: ComponentType<{ disabled: boolean }>;
  testId?: string;
  ref?: Ref<ViewInstance>;
}

const texts = { delete: 'Delete' };

/** The entries of one tab. */
export function InboxTab({
  id,
  tab,
  items,
  isDropdown = false,
  showCheckbox = false,
  onItemClick,
  onDelete,
  RightAction,
  testId,
  ref,
}: InboxTabProps) {
  const styles = useStyles();
  const { spacing } = useTheme();
  const { height } = useWindowDimensions();
  const [selected, setSelected] = useState<readonly string[]>([]);
  // Chosen entries may have been deleted meanwhile.
  const chosen = items.filter((item) => selected.includes(item.id));
  const isAll = chosen.length === items.length;

  const toggle = ({ id: entry }: InboxEntry) =>
    setSelected(
      selected.includes(entry) ? selected.filter((other) => other !== entry) : [...selected, entry],
    );

  return (
    <Box ref={ref} testId={testId}>
      {onDelete && showCheckbox && items.length > 0 && (
        <Box cx={styles.head}>
          <Box cx={styles.actions}>
            <Checkbox
              aria-label={`Select all ${tab}`}
              checked={isAll}
              onChange={() => setSelected(isAll ? [] : items.map((item) => item.id))}
              testId={testId && `${testId}SelectAll`}
            />
            <Button
              variant="primary"
              size="small"
              disabled={chosen.length === 0}
              onClick={() => {
                onDelete(chosen);
                setSelected([]);
              }}
              testId={testId && `${testId}Delete`}
            >
              {texts.delete}
            </Button>
          </Box>
          {RightAction && <RightAction disabled={chosen.length > 0} />}
        </Box>
      )}
      <ScrollView
        nestedScrollEnabled
        style={{
          maxHeight: Math.min(0.75 * height - spacing(9), isDropdown ? 377 : Number.POSITIVE_INFINITY),
        }}
      >
        {items.map((item, index) => (
          <Fragment key={`${id}-${tab}-${item.id}`}>
            <InboxItem
              item={item}
              checkbox={showCheckbox}
              checked={selected.includes(item.id)}
              onCheckboxChange={toggle}
              onClick={onItemClick}
              testId={testId && `${testId}InboxItem${item.id}`}
            />
            {index < items.length - 1 && <Divider cx={item.unread ? styles.unread : styles.divider} />}
          </Fragment>
        ))}
      </ScrollView>
    </Box>
  );
}

const useStyles = makeStyles(({ palette, spacing }) => ({
  head: {
    height: spacing(9),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: spacing(1),
  },
  actions: { flexDirection: 'row', alignItems: 'center', gap: spacing(1) },
  divider: { marginHorizontal: spacing(1) },
  unread: {
    borderLeftWidth: 8,
    borderRightWidth: 8,
    borderColor: palette.common.rorazodOruraHighlight,
  },
}));
