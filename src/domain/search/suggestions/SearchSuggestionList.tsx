import { type ReactElement, type Ref, useEffect, useEffectEvent, useImperativeHandle, useRef } from 'react';
import { useIntl } from 'react-intl';
import type { AccessibilityProps, ViewInstance } from 'react-native';
import { FeedContentType } from '@/config/FeedContentType';
import { useBottomTabBarStyle } from '@/frame/bottom-tab/useBottomTabBarStyle';
import { Box } from '@/kit/core/Box';
import { Button } from '@/kit/core/Button';
import { useStableCallback } from '@/kit/core/hooks/useStableCallback';
import { FastList } from '@/kit/core/list/FastList';
import type { Cx } from '@/kit/core/theme/cx';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { useProvideSearchQuery } from '../SearchQueryProvider';
import type { SearchSuggestion } from './SearchSuggestion';
import { SearchSuggestionListItem } from './SearchSuggestionListItem';
import { searchSuggestionListMessages as messages } from './searchSuggestionList.messages';
import { useArrowKeys } from './useArrowKeys';

interface SuggestionListDescriptor {
  testId: string;
  /** Query: the typed text that the items complete. */
  query?: string;
  items: readonly SearchSuggestion[];
  onSelectionPress: (item: SearchSuggestion, index: number) => void;
  /** Remove button: with it every row has a cross. */
  onIconPress?: (actionPath: string) => void;
}

export interface SearchSuggestionListProps extends AccessibilityProps {
  list: SuggestionListDescriptor;
  /** Footer below the rows, which offers all results for the typed text. */
  onFooterPress?: () => void;
  feedType?: FeedContentType;
  highlightMatch?: boolean;
  /** Header above the rows, which scrolls along like the footer below them. */
  header?: ReactElement;
  footer?: ReactElement;
  cx?: Cx;
  ref?: Ref<ViewInstance | null>;
}

const FeedContentTypeLabels: Partial<Record<FeedContentType, string>> = {
  [FeedContentType.Services]: 'services',
  [FeedContentType.Jobs]: 'jobs',
};

const SPACE_AT_END = 16;

const HALF_SHOWN = { itemVisiblePercentThreshold: 50, minimumViewTime: 0 };

/** Search suggestions to pick from: completions of the typed text, or recent searches. */
export function SearchSuggestionList({
  list,
  onFooterPress,
  feedType = FeedContentType.Default,
  highlightMatch = true,
  importantForAccessibility,
  header,
  footer,
  cx,
  ref,
  ...accessibility
}: SearchSuggestionListProps) {
  const { testId, query = '', items, onSelectionPress, onIconPress } = list;
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const { totalHeight } = useBottomTabBarStyle();
  const rows = useVisibleSuggestions(query, items);
  const root = useRef<ViewInstance>(null);
  useImperativeHandle<ViewInstance | null, ViewInstance | null>(ref, () => root.current);
  useArrowKeys(root);
  const feedTypeLabel = FeedContentTypeLabels[feedType];

  return (
    <Box ref={root} {...accessibility} cx={[styles.root, cx]} testId={testId}>
      <FastList
        {...accessibility}
        {...rows}
        data={items}
        keyExtractor={({ label, subLabel, actionPath }) => [actionPath, label, subLabel].join()}
        renderItem={({ item, index }) => (
          <SearchSuggestionListItem
            item={item}
            onClick={() => onSelectionPress(item, index)}
            onIconPress={onIconPress}
            highlightMatch={highlightMatch}
            importantForAccessibility={importantForAccessibility}
            testId={`${testId}SearchSuggestionListItem${item.label}`}
          />
        )}
        keyboardShouldPersistTaps="handled"
        keyboardDismissMode="on-drag"
        contentContainerStyle={{ paddingBottom: totalHeight + SPACE_AT_END }}
        ListHeaderComponent={header}
        ListFooterComponent={
          <>
            {onFooterPress && (
              <Button
                variant="flat"
                onClick={onFooterPress}
                cx={styles.seeAll}
                testId={`${testId}SeeAllResultsButton`}
              >
                {feedTypeLabel
                  ? formatMessage(messages.seeAllResultsOfTypeFor, { feedType: feedTypeLabel, query })
                  : formatMessage(messages.seeAllResultsFor, { query })}
              </Button>
            )}
            {footer}
          </>
        }
      />
    </Box>
  );
}

/** Visible suggestions: has the search query know which completions are on screen. */
function useVisibleSuggestions(query: string, items: readonly SearchSuggestion[]) {
  const { setVisibleAutocompleteSuggestions, cleanVisibleAutocompleteSuggestions } = useProvideSearchQuery();
  const places = useRef<number[]>([]);

  const report = useStableCallback(() => {
    if (query) setVisibleAutocompleteSuggestions(places.current.flatMap((place) => items[place] ?? []));
  });
  const clean = useEffectEvent(cleanVisibleAutocompleteSuggestions);
  const content = items.map(({ actionPath }) => actionPath).join();
  useEffect(() => {
    // Other suggestions can stand in the same places, of which the list doesn't tell.
    report();
    return () => clean();
  }, [query, content, report]);

  const onViewableItemsChanged = useStableCallback(
    ({ viewableItems }: { viewableItems: { index: number | null }[] }) => {
      places.current = viewableItems.flatMap(({ index }) => index ?? []);
      report();
    },
  );
  return { onViewableItemsChanged, viewabilityConfig: HALF_SHOWN };
}

const useStyles = makeStyles(({ spacing }) => ({
  root: { flexGrow: 1, flexShrink: 1, minHeight: 3 },
  seeAll: {
    alignSelf: 'flex-start',
    maxWidth: '100%',
    marginVertical: spacing(2),
    paddingHorizontal: spacing(2),
  },
}));
