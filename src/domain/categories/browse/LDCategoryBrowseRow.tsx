import { useIntl } from 'react-intl';
import { LD_SEARCH_SUGGESTIONS_SCREEN_NAME } from '@/domain/search/suggestions/searchSuggestionsScreenName';
import { Box } from '@/kit/core/Box';
import { commonActions } from '@/kit/core/dialog/commonActions.messages';
import { CheckOutlined } from '@/kit/core/icons/CheckOutlined';
import { ChevronDownOutlined } from '@/kit/core/icons/ChevronDownOutlined';
import { ChevronRightOutlinedRight } from '@/kit/core/icons/ChevronRightOutlinedRight';
import { ChevronUpOutlined } from '@/kit/core/icons/ChevronUpOutlined';
import { ListItem } from '@/kit/core/list/ListItem';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { useScreen } from '@/kit/native/LDScreenProvider';
import type { CategoryNode } from '../categoryTree';
import { useCategoryEvents } from './useCategoryEvents';

export interface LDCategoryBrowseRowProps {
  /** A category of the first level. */
  category: CategoryNode;
  onCategoryNodeClick: (node: CategoryNode) => void;
  onExpandCollapseParentCategory: (node: CategoryNode) => void;
  preSelectedCategoryId?: string;
  /** The category is open: its subcategories are shown. */
  isSelected: boolean;
  /** "View all" lets people choose the category as a whole. */
  showViewAll?: boolean;
  testID?: string;
}

export function LDCategoryBrowseRow({
  category,
  onCategoryNodeClick,
  onExpandCollapseParentCategory,
  preSelectedCategoryId,
  isSelected,
  showViewAll = true,
  testID = '',
}: LDCategoryBrowseRowProps) {
  const { formatMessage } = useIntl();
  const { screenName } = useScreen();
  const { logCategoryL2TappedEvent } = useCategoryEvents(screenName);
  const styles = useStyles();
  const children = category.children ?? [];
  const isParent = children.length > 0;
  const isOpen = isParent && isSelected;
  const leadsOn = !isParent && screenName === LD_SEARCH_SUGGESTIONS_SCREEN_NAME;
  const Chevron = isOpen ? ChevronUpOutlined : ChevronDownOutlined;
  const testId = `${testID}.category.${category.id}`;

  return (
    <Box>
      <ListItem
        aria-expanded={isParent ? isOpen : undefined}
        onClick={() => onExpandCollapseParentCategory(category)}
        testId={testId}
      >
        <Text variant="primaryBody1" cx={styles.label}>
          {category.label}
        </Text>
        {isParent && showViewAll && <Chevron color="secondary" />}
        {leadsOn && <ChevronRightOutlinedRight color="secondary" />}
      </ListItem>
      {isOpen && (
        <Box cx={styles.children}>
          {showViewAll && (
            <ListItem onClick={() => onCategoryNodeClick(category)} testId={`${testId}.view-all`}>
              <Text>{formatMessage(commonActions.viewAll)}</Text>
            </ListItem>
          )}
          {children.map((child, index) => (
            <ListItem
              key={child.id}
              aria-selected={child.id === preSelectedCategoryId}
              onClick={() => {
                logCategoryL2TappedEvent(child.label);
                onCategoryNodeClick(child);
              }}
              testId={`${testId}.${index}`}
            >
              <Text cx={styles.label}>{child.label}</Text>
              {child.id === preSelectedCategoryId && <CheckOutlined color="primary" />}
            </ListItem>
          ))}
        </Box>
      )}
    </Box>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  label: { flex: 1 },
  children: { paddingLeft: spacing(2) },
}));
