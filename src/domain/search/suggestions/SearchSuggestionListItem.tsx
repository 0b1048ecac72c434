import { useIntl } from 'react-intl';
import type { ViewProps } from 'react-native';
import { Box } from '@/kit/core/Box';
import { ButtonBase } from '@/kit/core/ButtonBase';
import { IconButton } from '@/kit/core/IconButton';
import { CloseOutlined } from '@/kit/core/icons/CloseOutlined';
import { RecentSearch } from '@/kit/core/icons/RecentSearch';
import { SearchOutlined } from '@/kit/core/icons/SearchOutlined';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { useTheme } from '@/kit/core/theme/useTheme';
import { HighlightMatchingQuery } from './HighlightMatchingQuery';
import { AUTOCOMPLETE_TYPE, type SearchSuggestion } from './SearchSuggestion';
import { searchSuggestionListMessages as messages } from './searchSuggestionList.messages';

interface SearchSuggestionListItemProps {
  item: SearchSuggestion;
  onClick: () => void;
  /** Remove button: gives the row a cross; called with the suggestion's path. */
  onIconPress?: (actionPath: string) => void;
  highlightMatch?: boolean;
  importantForAccessibility?: ViewProps['importantForAccessibility'];
  testId: string;
}

export function SearchSuggestionListItem({
  item,
  onClick,
  onIconPress,
  highlightMatch = true,
  importantForAccessibility = 'no-hide-descendants',
  testId,
}: SearchSuggestionListItemProps) {
  const { formatMessage } = useIntl();
  const { palette } = useTheme();
  const styles = useStyles();
  const { type, label, subLabel, actionPath } = item;
  const preposition = item.preposition || formatMessage(messages.defaultPreposition);
  const isCompletion = type === AUTOCOMPLETE_TYPE;
  const Icon = isCompletion ? SearchOutlined : RecentSearch;

  return (
    <Box cx={styles.row}>
      <ButtonBase
        aria-label={subLabel ? `${label} ${preposition} ${subLabel}` : label}
        accessibilityActions={
          onIconPress ? [{ name: 'delete', label: formatMessage(messages.delete) }] : undefined
        }
        onAccessibilityAction={() => onIconPress?.(actionPath)}
        onClick={onClick}
        cx={styles.search}
        testId={testId}
      >
        <Icon htmlColor={palette.common.granite} />
        <Box cx={styles.texts}>
          {isCompletion && highlightMatch ? (
            <HighlightMatchingQuery label={label} testId={`${testId}.HighlightMatchingQuery`} />
          ) : (
            <Text variant="primaryBody1" noWrap>
              {label}
            </Text>
          )}
          {subLabel ? (
            <Text variant="secondaryBody2" color="secondary" noWrap>
              {subLabel}
            </Text>
          ) : null}
        </Box>
      </ButtonBase>
      {onIconPress && (
        <IconButton
          aria-label={formatMessage(messages.remove, { label })}
          // Screen readers on a phone remove the search by the row's own action.
          importantForAccessibility={importantForAccessibility}
          onClick={() => onIconPress(actionPath)}
          testId={`${testId}IconButton`}
        >
          <CloseOutlined htmlColor={palette.common.obsidian} cx={{ width: 16, height: 16 }} />
        </IconButton>
      )}
    </Box>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  row: { flexDirection: 'row', alignItems: 'center', paddingRight: spacing(0.5) },
  search: {
    flex: 1,
    minWidth: 0,
    minHeight: 64,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing(1),
    paddingHorizontal: spacing(2),
  },
  texts: { flex: 1, minWidth: 0 },
}));
