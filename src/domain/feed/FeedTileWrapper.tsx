import type { ReactNode } from 'react';
import { Box } from '@/kit/core/Box';
import { hasFeedDebugTools, LazyFeedDebugTileOverlay } from './debug/FeedDebugTools';

interface FeedTileWrapperProps {
  entityId: string;
  feedIndex: number;
  children: ReactNode;
}

/** Ranking data over a tile, for developers. */
export const FeedTileWrapper = ({ children, ...tile }: FeedTileWrapperProps) =>
  hasFeedDebugTools ? (
    <Box>
      {children}
      <LazyFeedDebugTileOverlay {...tile} />
    </Box>
  ) : (
    children
  );
