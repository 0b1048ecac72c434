import type { PropsWithChildren } from 'react';
import { ScrollView, type ScrollViewProps } from 'react-native';
import { useFeedContentContainerStyle } from './useFeedContentContainerStyle';

type FeedNoticeProps = PropsWithChildren<Pick<ScrollViewProps, 'onScroll'>>;

/**
 * What stands in place of a feed's tiles: its failure, or that there are none. On small screens, and in large letters,
 * it is longer than the room that the header leaves, so it scrolls.
 */
export function FeedNotice({ onScroll, children }: FeedNoticeProps) {
  const contentContainerStyle = useFeedContentContainerStyle();
  return (
    <ScrollView
      onScroll={onScroll}
      scrollEventThrottle={16}
      contentContainerStyle={[contentContainerStyle, { flexGrow: 1, justifyContent: 'center' }]}
    >
      {children}
    </ScrollView>
  );
}
