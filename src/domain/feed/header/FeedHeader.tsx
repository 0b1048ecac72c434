import { useNavigation } from '@react-navigation/native';
import type { ReactElement, ReactNode } from 'react';
import { useIntl } from 'react-intl';
import { DELIVERY_FLAGS_FILTER_NAME } from '@/config/searchParameters';
import { useSearchSuggestionTabNavigation } from '@/domain/search/useSearchSuggestionTabNavigation';
import { Box } from '@/kit/core/Box';
import { ButtonBase } from '@/kit/core/ButtonBase';
import { SearchOutlined } from '@/kit/core/icons/SearchOutlined';
import { BackButton } from '@/kit/core/screen/BackButton';
import { BAR_TEXT_GROWTH } from '@/kit/core/screen/barTextGrowth';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { useProvideFeed } from '../FeedContext';
import { feedHeaderMessages as messages } from './feedHeader.messages';

export interface FeedHeaderProps {
  /** Text after the keyword. */
  suffix?: string;
  /** Text in place of a missing keyword. */
  placeholder?: string;
  /** A picture before the text. */
  image?: ReactElement;
  /** The vertical in which the next search begins. */
  searchSuggestionTabRouteName: string;
  /** A button at the end of the row. */
  rightAction?: ReactNode;
  testId?: string;
}

/** Search header of a feed: shows what it was searched for. A press changes it. */
export function FeedHeader({
  suffix,
  placeholder,
  image,
  searchSuggestionTabRouteName,
  rightAction,
  testId,
}: FeedHeaderProps) {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const navigation = useNavigation();
  const { navigateToSearchSuggestionTab } = useSearchSuggestionTabNavigation();
  const { query, searchParams } = useProvideFeed();
  const text = query || placeholder || formatMessage(messages.searchLindora);
  const shownSuffix = query && suffix;

  // Next search: corrections and sources belong to the last keyword, so it goes without them.
  const changeSearch = () =>
    navigateToSearchSuggestionTab(searchSuggestionTabRouteName, {
      q: query,
      cid: searchParams.cid,
      [DELIVERY_FLAGS_FILTER_NAME]: searchParams[DELIVERY_FLAGS_FILTER_NAME],
    });

  return (
    <Box cx={styles.row} testId={testId}>
      <BackButton onClick={() => navigation.goBack()} />
      <ButtonBase
        aria-label={formatMessage(messages.search, { text: [text, shownSuffix].filter(Boolean).join(' ') })}
        onClick={changeSearch}
        cx={styles.field}
        testId={testId && `${testId}.SearchBar`}
      >
        <SearchOutlined color="primary" />
        {image}
        <Text
          color={query ? 'primary' : 'secondary'}
          noWrap
          maxFontSizeMultiplier={BAR_TEXT_GROWTH}
          cx={styles.text}
        >
          {text}
          {shownSuffix ? (
            <Text variant="inherit" color="secondary">
              {' '}
              {shownSuffix}
            </Text>
          ) : null}
        </Text>
      </ButtonBase>
      {rightAction}
    </Box>
  );
}

const useStyles = makeStyles(({ palette, spacing, shape }) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    padding: spacing(1, 2, 1, 2),
    backgroundColor: palette.background.default,
  },
  field: {
    flex: 1,
    height: 48,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing(1),
    paddingHorizontal: spacing(1.5),
    borderRadius: shape.borderRadiusPill,
    borderWidth: 1,
    borderColor: palette.common.granite,
  },
  text: { flex: 1 },
}));
