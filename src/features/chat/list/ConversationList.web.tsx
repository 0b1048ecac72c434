import { Fragment, useEffect, useEffectEvent, useLayoutEffect, useRef } from 'react';
import { type NativeScrollEvent, ScrollView, type ScrollViewInstance } from 'react-native';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import type { ConversationListProps } from './ConversationList';

/** Distance from the newest row, in pixels, within which people count as reading it. */
const AT_END = 40;

/**
 * A box that is filled from below holds its place by itself when older rows come in above. Where newer ones come in
 * below, the reader is carried along here: the browsers' own way of doing so moves them when rows come in above.
 */
export function ConversationList<Row>({
  rows,
  keyExtractor,
  renderRow,
  header,
  onStartReached,
  shownKey,
  testId,
}: ConversationListProps<Row>) {
  const styles = useStyles();
  const list = useRef<ScrollViewInstance>(null);
  const showNewest = useEffectEvent(() => list.current?.scrollTo({ y: 0, animated: false }));
  useEffect(() => {
    if (shownKey) showNewest();
  }, [shownKey]);

  const newest = rows.at(-1);
  const newestKey = newest && keyExtractor(newest);
  const before = useRef({ newestKey, height: 0 });
  useLayoutEffect(() => {
    const box: unknown = list.current?.getScrollableNode();
    if (!(box instanceof HTMLElement)) return;
    const { scrollHeight: height, scrollTop } = box;
    if (newestKey !== before.current.newestKey) {
      box.scrollTop = scrollTop > -AT_END ? 0 : scrollTop - (height - before.current.height);
    }
    before.current = { newestKey, height };
  });

  /** The offset is 0 at the newest row and below that further up. */
  function follow({ contentOffset, contentSize, layoutMeasurement: { height } }: NativeScrollEvent) {
    if (contentSize.height - height + contentOffset.y < height / 2) onStartReached();
  }

  return (
    <ScrollView
      ref={list}
      onScroll={({ nativeEvent }) => follow(nativeEvent)}
      scrollEventThrottle={200}
      style={[styles.root, noAnchor]}
      contentContainerStyle={styles.content}
      testID={testId}
    >
      {header}
      {rows.map((row, index) => (
        <Fragment key={keyExtractor(row)}>{renderRow(row, index)}</Fragment>
      ))}
    </ScrollView>
  );
}

const noAnchor = { minHeight: 0, overflowAnchor: 'none' };

const useStyles = makeStyles(({ spacing }) => ({
  root: { flexDirection: 'column-reverse' },
  content: { paddingBottom: spacing(1) },
}));
