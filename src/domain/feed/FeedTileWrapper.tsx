import type { ReactNode } from 'react';
import { Box } from '@/kit/core/Box';
import { hasFeedDebugTools, LazyFeedDebugTileOverlay } from './debug/FeedDebugTools';

interface FeedTileWrapperProps {
  entityId: string;
  feedIndex: number;
  children: ReactNode;
}

/** Lets developers see over a tile what the ranking knows of it. */
export const FeedTileWrapper = ({ children, ...tile }: FeedTileWrapperProps) =>
  hasFeedDebugTools ? (
    <Box>
      {children}
      <LazyFeedDebugTileOverlay {...tile} />
    </Box>
  ) : (
    children
  );
