import { selectFeedDebugTileOverlayEnabled, setFeedDebugTileOverlayEnabled } from '@/state/slices/feedDebug';
import { store } from '@/state/store';
import { hasFeedDebugTools } from './FeedDebugTools';

/** For a long press on the search field of Home: shows or hides what the ranking knows of each tile. */
export const toggleDebugTileOverlay = hasFeedDebugTools
  ? () =>
      void store.dispatch(
        setFeedDebugTileOverlayEnabled(!selectFeedDebugTileOverlayEnabled(store.getState())),
      )
  : undefined;
