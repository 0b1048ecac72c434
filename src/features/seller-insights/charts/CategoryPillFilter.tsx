import { useIntl } from 'react-intl';
import { Box } from '@/kit/core/Box';
import { Hidden } from '@/kit/core/Hidden';
import { CheckOutlined } from '@/kit/core/icons/CheckOutlined';
import { HorizontalScrollList } from '@/kit/core/list/HorizontalScrollList';
import { Pill } from '@/kit/core/Pill';
import { Spinner } from '@/kit/core/Spinner';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { pillCountMessage, pillNotesMessage, selectedPillMessage } from './charts.messages';
import { useSellerPerformanceDashboardFilters } from './SellerPerformanceDashboardFilterProvider';

interface CategoryPillFilterProps {
  categories: readonly { id: string; label: string }[];
  /** Whether more categories are about to come. */
  loading?: boolean;
  /** Hears of each choice; of none when all categories are shown again. */
  onCategorySelected?: (categoryId: string | undefined) => void;
  testId?: string;
}

/** Categories beside each other, of which one can be chosen. A second press takes the choice back. */
export function CategoryPillFilter({
  categories,
  loading = false,
  onCategorySelected,
  testId = 'CategoryPillFilter',
}: CategoryPillFilterProps) {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const { categoryId: selectedId, setCategoryId } = useSellerPerformanceDashboardFilters();
  const selected = categories.find(({ id }) => id === selectedId);

  function select(categoryId?: string) {
    onCategorySelected?.(categoryId);
    setCategoryId(categoryId);
  }

  return (
    <Box cx={styles.root}>
      {/* The others keep their places, so that the list is where it was once the choice is taken back. */}
      <Box
        aria-hidden={Boolean(selected)}
        importantForAccessibility={selected && 'no-hide-descendants'}
        cx={selected && styles.covered}
      >
        <Hidden>
          <Text component="h3">{formatMessage(pillCountMessage, { numCategories: categories.length })}</Text>
          <Text>{formatMessage(pillNotesMessage)}</Text>
        </Hidden>
        <HorizontalScrollList cx={styles.list}>
          {loading && <Spinner testId={`${testId}.loading`} />}
          {categories.map(({ id, label }) => (
            <Pill
              key={id}
              variant="flat"
              size="large"
              label={label}
              onClick={() => select(id)}
              cx={styles.pill}
              testId={`${testId}.${id}`}
            />
          ))}
        </HorizontalScrollList>
      </Box>
      {selected && (
        <Pill
          variant="flat"
          size="large"
          icon={CheckOutlined}
          label={selected.label}
          accessibilityLabel={formatMessage(selectedPillMessage, { selectedPill: selected.label })}
          onClick={() => select()}
          cx={[styles.pill, styles.selected]}
          testId={`${testId}.filtered.${selected.id}`}
        />
      )}
    </Box>
  );
}

const useStyles = makeStyles(({ palette, spacing }) => ({
  root: { backgroundColor: palette.background.default, zIndex: 1 },
  list: { padding: spacing(2, 2, 1), alignItems: 'center' },
  covered: { opacity: 0, pointerEvents: 'none' },
  pill: { height: 40, borderWidth: 1, borderColor: palette.divider, borderRadius: 20 },
  selected: {
    position: 'absolute',
    top: spacing(2),
    left: spacing(2),
    borderColor: palette.primary.main,
    backgroundColor: palette.common.rorazodOruraHighlight,
  },
}));
