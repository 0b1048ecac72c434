import { lazy, Suspense } from 'react';
import type { FeedTile } from '../tiles';

const EmptyStateBanner = lazy(() =>
  import('@/domain/jobs/rows/EmptyStateBanner').then((module) => ({ default: module.EmptyStateBanner })),
);

/** Empty state: the server's text in place of tiles. */
export const EmptyStateCell = ({ tile }: { tile: FeedTile }) =>
  'iconType' in tile && (
    <Suspense>
      <EmptyStateBanner tile={tile} testId="EmptyStateBanner" />
    </Suspense>
  );
