import { Suspense } from 'react';
import { lazyPart } from '@/kit/core/lazyPart';
import { Config } from '@/platform/bundle/buildConfig';
import type { FeedDebugReportProps } from './FeedDebugReport';
import type { FeedDebugTileOverlayProps } from './FeedDebugTileOverlay';

/** Only builds for developers look into their feeds, and only they load what it takes. */
export const hasFeedDebugTools = Config.SHOW_FEED_DEBUG_MENU === 'true';

const Report = lazyPart(() => import('./FeedDebugReport').then((module) => module.FeedDebugReport));
const TileOverlay = lazyPart(() =>
  import('./FeedDebugTileOverlay').then((module) => module.FeedDebugTileOverlay),
);

export const LazyFeedDebugReport = (props: FeedDebugReportProps) => (
  <Suspense>
    <Report {...props} />
  </Suspense>
);

export const LazyFeedDebugTileOverlay = (props: FeedDebugTileOverlayProps) => (
  <Suspense>
    <TileOverlay {...props} />
  </Suspense>
);
