import { hasFeedDebugTools } from '@/domain/feed/debug/FeedDebugTools';
import { selectFeedDebugTileOverlayEnabled, setFeedDebugTileOverlayEnabled } from '@/state/slices/feedDebug';
import { store } from '@/state/store';

/** Ranking data over the tiles: a long press on the search field of Home shows or hides it. */
export const toggleDebugTileOverlay = hasFeedDebugTools
  ? () =>
      void store.dispatch(
        setFeedDebugTileOverlayEnabled(!selectFeedDebugTileOverlayEnabled(store.getState())),
      )
  : undefined;
