import { selectFeedDebugTileOverlayEnabled, setFeedDebugTileOverlayEnabled } from '@/state/slices/feedDebug';
import { store } from '@/state/store';
import { hasFeedDebugTools } from './FeedDebugTools';

/** Ranking data over the tiles: a long press on the search field of Home shows or hides it. */
export const toggleDebugTileOverlay = hasFeedDebugTools
  ? () =>
      void store.dispatch(
        setFeedDebugTileOverlayEnabled(!selectFeedDebugTileOverlayEnabled(store.getState())),
      )
  : undefined;
