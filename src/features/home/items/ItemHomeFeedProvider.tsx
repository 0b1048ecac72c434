import { useIsFocused } from '@react-navigation/native';
import { type PropsWithChildren, type Ref, useEffect, useState } from 'react';
import { FeedContentType } from '@/config/FeedContentType';
import { type FeedHandle, FeedProvider } from '@/domain/feed/FeedProvider';

/** Head start, in milliseconds, for a screen that a link has opened above Home. */
const HEAD_START = 3000;

/** Whether Home may load: once it has been seen, or after the head start. */
function useHasBegun() {
  const isFocused = useIsFocused();
  const [hasBegun, setHasBegun] = useState(isFocused);
  if (isFocused && !hasBegun) setHasBegun(true);
  useEffect(() => {
    if (hasBegun) return undefined;
    const timer = setTimeout(() => setHasBegun(true), HEAD_START);
    return () => clearTimeout(timer);
  }, [hasBegun]);
  return hasBegun;
}

/** Loads what people near by sell. */
export const ItemHomeFeedProvider = ({ ref, children }: PropsWithChildren<{ ref?: Ref<FeedHandle> }>) =>
  useHasBegun() && (
    <FeedProvider ref={ref} feedContentType={FeedContentType.Default}>
      {children}
    </FeedProvider>
  );
