import { type ReactElement, useEffect, useEffectEvent, useRef } from 'react';
import { FlatList } from 'react-native';
import { makeStyles } from '@/kit/core/theme/makeStyles';

export interface ConversationListProps<Row> {
  /** Newest last. */
  rows: readonly Row[];
  keyExtractor: (row: Row) => string;
  renderRow: (row: Row, index: number) => ReactElement;
  /** Stands above the oldest row. */
  header?: ReactElement;
  onStartReached: () => void;
  refreshing: boolean;
  onRefresh: () => void;
  /** Another one than before brings the reader to the newest row. */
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
  const showNewest = useEffectEvent(() => list.current?.scrollToOffset({ offset: 0, animated: false }));
  useEffect(() => {
    if (shownKey) showNewest();
  }, [shownKey]);

  return (
    <FlatList
      ref={list}
      inverted
      data={rows.toReversed()}
      keyExtractor={keyExtractor}
      renderItem={({ item, index }) => renderRow(item, rows.length - 1 - index)}
      ListFooterComponent={header}
      onEndReached={onStartReached}
      onEndReachedThreshold={0.5}
      refreshing={refreshing}
      onRefresh={onRefresh}
      maintainVisibleContentPosition={keepPosition}
      keyboardShouldPersistTaps="handled"
      keyboardDismissMode="interactive"
      initialNumToRender={10}
      windowSize={5}
      contentContainerStyle={styles.content}
      testID={testId}
    />
  );
}

const useStyles = makeStyles(({ spacing }) => ({ content: { paddingTop: spacing(1) } }));
