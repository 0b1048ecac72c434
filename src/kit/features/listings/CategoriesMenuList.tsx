import { type Ref, useState } from 'react';
import { useIntl } from 'react-intl';
import type { ViewInstance } from 'react-native';
import { Box } from '@/kit/core/Box';
import { Button } from '@/kit/core/Button';
import { Accordion } from '@/kit/core/content/Accordion';
import { outOfSight } from '@/kit/core/Hidden';
import { useCursorTarget } from '@/kit/core/hooks/useCursorTarget';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { useAccessibility } from '@/kit/core/useAccessibility';
import { CategoriesMenuListItem } from './CategoriesMenuListItem';
import { categoriesMessages as messages } from './categories.messages';
import { getActiveCategory, getCategoryIcon, getDisplayedChildren, type MenuCategory } from './menuCategory';

export interface CategoriesMenuListProps {
  /** Category whose subcategories are listed. */
  category: MenuCategory;
  /** Called with the chosen category, or with none for all categories. */
  onClick: (category?: MenuCategory) => void;
  /** Short rows, as in a filter. */
  dense?: boolean;
  testId?: string;
  ref?: Ref<ViewInstance>;
}

const SHOWN_AT_FIRST = 4;

/** The categories to choose from, with the chosen one on top. */
export function CategoriesMenuList({
  category,
  onClick,
  dense = false,
  testId,
  ref,
}: CategoriesMenuListProps) {
  const styles = useStyles();
  const { formatMessage } = useIntl();
  const { setMessage } = useAccessibility();
  const [isExpanded, setIsExpanded] = useState(false);
  const rest = useCursorTarget(isExpanded);
  const children = getDisplayedChildren(category);

  const toggle = () => {
    setIsExpanded(!isExpanded);
    setMessage(formatMessage(isExpanded ? messages.contracted : messages.expanded));
  };

  const Row = dense ? CategoriesMenuListItem : CategoryWithParts;
  const drawCategory = (child: MenuCategory) => (
    <Row key={child.id} dense={dense} category={child} onClick={onClick} testId={testId} />
  );

  return (
    <Box ref={ref} testId={testId}>
      <Text component="h3" variant="h5">
        {formatMessage(messages.title)}
      </Text>
      {dense && (
        <CategoriesMenuListItem
          dense
          active={!getActiveCategory(children)}
          onClick={onClick}
          testId={testId}
        />
      )}
      {children.slice(0, SHOWN_AT_FIRST).map(drawCategory)}
      <Box ref={rest} cx={!isExpanded && outOfSight} testId={testId && `${testId}.more`}>
        {children.slice(SHOWN_AT_FIRST).map(drawCategory)}
      </Box>
      {children.length > SHOWN_AT_FIRST && (
        <Button
          variant="flat"
          size="small"
          aria-expanded={isExpanded}
          accessibilityHint={formatMessage(messages.seeMoreDescription)}
          onClick={toggle}
          cx={styles.toggle}
        >
          {formatMessage(isExpanded ? messages.showLess : messages.showMore)}
        </Button>
      )}
    </Box>
  );
}

function CategoryWithParts({
  category,
  ...row
}: Pick<CategoriesMenuListProps, 'category' | 'onClick' | 'testId'>) {
  const styles = useStyles();
  const Icon = getCategoryIcon(category.icon);
  const parts = getDisplayedChildren(category);
  return (
    <Box cx={styles.category}>
      {category.level === 1 && <Icon cx={styles.icon} />}
      <Box cx={styles.parts}>
        {parts.length === 0 ? (
          <CategoriesMenuListItem {...row} category={category} />
        ) : (
          <Accordion
            title={category.label}
            initialOpen={category.active || Boolean(getActiveCategory(parts))}
          >
            <CategoriesMenuListItem {...row} isWhole category={category} />
            {parts.map((part) => (
              <CategoriesMenuListItem key={part.id} {...row} category={part} />
            ))}
          </Accordion>
        )}
      </Box>
    </Box>
  );
}

const useStyles = makeStyles(({ spacing, touchTarget }) => ({
  category: { flexDirection: 'row', gap: spacing(1) },
  icon: { marginTop: (touchTarget - 24) / 2 },
  parts: { flex: 1 },
  toggle: { alignSelf: 'flex-start', paddingHorizontal: 0 },
}));
