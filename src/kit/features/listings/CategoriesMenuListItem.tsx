import type { Ref } from 'react';
import { useIntl } from 'react-intl';
import type { ViewInstance } from 'react-native';
import { CheckOutlined } from '@/kit/core/icons/CheckOutlined';
import { ListItem, ListItemContent } from '@/kit/core/list/ListItem';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { categoriesMessages as messages, viewAllLabelMessage } from './categories.messages';
import type { MenuCategory } from './menuCategory';

interface CategoriesMenuListItemProps {
  /** Category of the row; without one it stands for all categories. */
  category?: MenuCategory;
  active?: boolean;
  /** The row chooses a whole category, above its subcategories. */
  isWhole?: boolean;
  dense?: boolean;
  onClick: (category?: MenuCategory) => void;
  testId?: string;
  ref?: Ref<ViewInstance>;
}

/** A category to choose. */
export function CategoriesMenuListItem({
  category,
  active = category?.active ?? false,
  isWhole = false,
  dense = false,
  onClick,
  testId,
  ref,
}: CategoriesMenuListItemProps) {
  const styles = useStyles();
  const { formatMessage } = useIntl();
  const label = category?.label ?? formatMessage(messages.allCategories);
  const isPart = category?.level === 2;
  return (
    <ListItem
      ref={ref}
      aria-label={category && !dense ? formatMessage(viewAllLabelMessage, { label }) : label}
      aria-selected={active}
      onClick={() => onClick(category)}
      cx={[styles.row, isPart && styles.part]}
      testId={testId && `${testId}Item_${dense ? 'Filter' : 'Accordion'}_${category?.id ?? 'all'}`}
    >
      <ListItemContent>
        <Text variant={dense ? (active ? 'secondaryBody1' : 'secondaryBody2') : 'primaryBody2'}>
          {isWhole ? formatMessage(messages.viewAll) : label}
        </Text>
      </ListItemContent>
      {active && !dense && <CheckOutlined color="primary" />}
    </ListItem>
  );
}

const useStyles = makeStyles(({ spacing, touchTarget }) => ({
  row: { minHeight: touchTarget, padding: 0 },
  part: { paddingLeft: spacing(1) },
}));
