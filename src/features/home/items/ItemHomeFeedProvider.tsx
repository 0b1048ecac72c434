import type { PropsWithChildren, Ref } from 'react';
import { FeedContentType } from '@/config/FeedContentType';
import { type FeedHandle, FeedProvider } from '@/domain/feed/FeedProvider';

/** Loads what people near by sell. */
export const ItemHomeFeedProvider = ({ ref, children }: PropsWithChildren<{ ref?: Ref<FeedHandle> }>) => (
  <FeedProvider ref={ref} feedContentType={FeedContentType.Default}>
    {children}
  </FeedProvider>
);
