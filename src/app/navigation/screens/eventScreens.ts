import {
  ForcedFullScreenModalOptions,
  FullScreenModalOptions,
  PushPopStackAnimationOptions,
} from '@/frame/presets';
import type { ScreenTable } from '@/frame/screenTable';
import {
  LocalEventPostingRoute,
  LocalEventsActionPath,
  LocalEventsRoute,
} from '@/navigation/routes/localEvents';
import { LocalNewsRoute } from '@/navigation/routes/localNews';

/** Local events and news. */
export const eventScreens: ScreenTable = {
  [LocalEventsRoute.LocalEventsDetails]: {
    signedOut: true,
    load: () =>
      import('@/features/local-events/detail/LocalEventDetailScreen').then(
        (module) => module.LocalEventDetailScreen,
      ),
    address: { path: LocalEventsActionPath.LocalEventsDetails },
    identifiedBy: ['id'],
    options: PushPopStackAnimationOptions,
  },
  [LocalEventPostingRoute.LocalEventPostingStack]: {
    load: () =>
      import('@/features/local-events/posting/LocalEventPostingNavigator').then(
        (module) => module.LocalEventPostingNavigator,
      ),
    options: ForcedFullScreenModalOptions,
  },
  [LocalNewsRoute.LocalNewsWebView]: {
    signedOut: true,
    load: () =>
      import('@/features/local-news/LocalNewsWebViewScreen').then((module) => module.LocalNewsWebViewScreen),
    options: FullScreenModalOptions,
  },
};
