import { Suspense } from 'react';
import { lazyPart } from '@/kit/core/lazyPart';
import type { FeedTile } from '../tiles';

const EmptyStateBanner = lazyPart(() =>
  import('@/domain/jobs/rows/EmptyStateBanner').then((module) => module.EmptyStateBanner),
);

/** Empty state: the server's text in place of tiles. */
export const EmptyStateCell = ({ tile }: { tile: FeedTile }) =>
  'iconType' in tile && (
    <Suspense>
      <EmptyStateBanner tile={tile} testId="EmptyStateBanner" />
    </Suspense>
  );
