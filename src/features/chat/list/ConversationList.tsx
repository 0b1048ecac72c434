import { type ReactElement, useEffect, useEffectEvent, useRef } from 'react';
import { FlatList } from 'react-native';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { useScreenReader } from '@/platform/screen/screenReader';

export interface ConversationListProps<Row> {
  /** Rows, the newest last. */
  rows: readonly Row[];
  keyExtractor: (row: Row) => string;
  renderRow: (row: Row, index: number) => ReactElement;
  /** Shown above the oldest row. */
  header?: ReactElement;
  onStartReached: () => void;
  refreshing?: boolean;
  onRefresh?: () => void;
  /** A changed key brings the reader to the newest row. */
  shownKey?: string;
  testId?: string;
}

const keepPosition = { minIndexForVisible: 0, autoscrollToTopThreshold: 16 };

/**
 * The rows of a conversation, seen from its end: the newest stays in view while the reader is there, and nobody else
 * is moved by what comes or is loaded. That holds because the list begins at the bottom; from the top, each height
 * that was guessed wrong would move what is being read.
 */
export function ConversationList<Row>({
  rows,
  keyExtractor,
  renderRow,
  header,
  onStartReached,
  refreshing,
  onRefresh,
  shownKey,
  testId,
}: ConversationListProps<Row>) {
  const styles = useStyles();
  const list = useRef<FlatList<Row>>(null);
  // An upside-down list is read from its end, so those who hear it get it the right way up.
  const isHeard = useScreenReader();
  const showNewest = useEffectEvent(() => {
    if (isHeard) list.current?.scrollToEnd({ animated: false });
    else list.current?.scrollToOffset({ offset: 0, animated: false });
  });
  const hasBegun = useRef(false);
  useEffect(() => {
    if (shownKey) showNewest();
  }, [shownKey]);

  const common = {
    ref: list,
    keyExtractor,
    refreshing,
    onRefresh,
    maintainVisibleContentPosition: keepPosition,
    keyboardShouldPersistTaps: 'handled',
    keyboardDismissMode: 'interactive',
    contentContainerStyle: styles.content,
    testID: testId,
  } as const;
  if (isHeard) {
    return (
      <FlatList
        key="heard"
        {...common}
        data={rows}
        renderItem={({ item, index }) => renderRow(item, index)}
        ListHeaderComponent={header}
        onStartReached={onStartReached}
        // All rows are drawn at once, as the end is where reading begins.
        initialNumToRender={rows.length}
        onContentSizeChange={() => {
          if (!hasBegun.current) showNewest();
          hasBegun.current = true;
        }}
      />
    );
  }
  return (
    <FlatList
      {...common}
      inverted
      data={rows.toReversed()}
      renderItem={({ item, index }) => renderRow(item, rows.length - 1 - index)}
      ListFooterComponent={header}
      onEndReached={onStartReached}
      onEndReachedThreshold={0.5}
      initialNumToRender={10}
      windowSize={5}
    />
  );
}

const useStyles = makeStyles(({ spacing }) => ({ content: { paddingTop: spacing(1) } }));
