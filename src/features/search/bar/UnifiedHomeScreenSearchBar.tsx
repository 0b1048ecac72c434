import { useRef } from 'react';
import { useIntl } from 'react-intl';
import type { TextInputInstance } from 'react-native';
import { FeedContentType } from '@/config/FeedContentType';
import { ImageSearchEntryPoint } from '@/domain/search/image/ImageSearchEntryPoint';
import { useProvideSearchQuery } from '@/domain/search/SearchQueryProvider';
import { useBrowseAnalytics } from '@/domain/search/useBrowseAnalytics';
import { Box } from '@/kit/core/Box';
import { ButtonBase } from '@/kit/core/ButtonBase';
import { Input } from '@/kit/core/form/Input';
import { IconButton } from '@/kit/core/IconButton';
import { CloseOutlined } from '@/kit/core/icons/CloseOutlined';
import { SearchOutlined } from '@/kit/core/icons/SearchOutlined';
import { BAR_TEXT_GROWTH } from '@/kit/core/screen/barTextGrowth';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { searchBarMessages as messages } from './searchBar.messages';
import { usePlaceholderText } from './usePlaceholderText';

interface UnifiedHomeScreenSearchBarProps {
  /** Index of the tab on show. */
  activeIndex: number;
  feedContentType: FeedContentType;
  onCancel: () => void;
  analyticsScreenName: string;
}

/** Search field of all verticals. It opens with the keyboard up. */
export function UnifiedHomeScreenSearchBar({
  activeIndex,
  feedContentType,
  onCancel,
  analyticsScreenName,
}: UnifiedHomeScreenSearchBarProps) {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const placeholder = usePlaceholderText(feedContentType);
  const { query, setQuery, submit } = useProvideSearchQuery();
  const { trackSearchBarClick } = useBrowseAnalytics(analyticsScreenName);
  const field = useRef<TextInputInstance>(null);

  function clear() {
    setQuery('');
    field.current?.focus();
  }

  return (
    <Box cx={styles.row}>
      <Input
        inputRef={field}
        aria-label={placeholder}
        placeholder={placeholder}
        maxFontSizeMultiplier={BAR_TEXT_GROWTH}
        value={query}
        onChange={({ target }) => setQuery(target.value)}
        onSubmitEditing={submit}
        // Blanks aren't searched for: the keyboard stays for another try.
        submitBehavior="submit"
        onPressIn={() => trackSearchBarClick(activeIndex)}
        autoFocus
        autoCapitalize="none"
        autoCorrect={false}
        returnKeyType="search"
        startAdornment={<SearchOutlined color="primary" />}
        endAdornment={
          <Box cx={styles.actions}>
            {query ? (
              <IconButton aria-label={formatMessage(messages.clear)} onClick={clear}>
                <CloseOutlined fontSize="small" />
              </IconButton>
            ) : null}
            <ImageSearchEntryPoint
              canShowEntryPoint={feedContentType === FeedContentType.Default}
              testId="SearchBar"
            />
          </Box>
        }
        cx={styles.field}
      />
      <ButtonBase onClick={onCancel} cx={styles.cancel}>
        <Text maxFontSizeMultiplier={BAR_TEXT_GROWTH}>{formatMessage(messages.cancel)}</Text>
      </ButtonBase>
    </Box>
  );
}

const useStyles = makeStyles(({ palette, spacing, shape, touchTarget }) => ({
  row: { flexDirection: 'row', alignItems: 'center', padding: spacing(1, 0, 1, 2) },
  field: {
    flex: 1,
    height: 48,
    borderRadius: shape.borderRadiusPill,
    borderColor: palette.common.obsidian,
  },
  actions: { flexDirection: 'row', marginRight: spacing(-1.5) },
  cancel: { height: touchTarget, justifyContent: 'center', paddingHorizontal: spacing(2) },
}));
