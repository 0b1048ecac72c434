import { use, useState } from 'react';
import { AdsProviderContext } from '../AdsProvider';
import { createAdHandlers } from './createAdHandlers';
import { handleLogOrTrackAdEvent } from './handleLogOrTrackAdEvent';

/** What to call when an ad has been loaded, seen or pressed. The functions stay the same. */
export function useAdImpressionHandlers() {
  const registry = use(AdsProviderContext);
  const [handlers] = useState(() => createAdHandlers(registry, handleLogOrTrackAdEvent));
  return handlers;
}
