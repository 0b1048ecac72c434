import { FullScreenModalOptions, PushPopStackAnimationOptions } from '@/frame/presets';
import type { ScreenTable } from '@/frame/screenTable';
import { ServicePostingActionPath, ServicePostingRoute, ServicesRoute } from '@/navigation/routes/services';

/** Services: reading and posting. */
export const serviceScreens: ScreenTable = {
  [ServicesRoute.ServiceDetail]: {
    signedOut: true,
    load: () =>
      import('@/features/services/detail/ServiceDetailScreen').then((module) => module.ServiceDetailScreen),
    options: PushPopStackAnimationOptions,
  },
  [ServicesRoute.ServiceReviews]: {
    signedOut: true,
    load: () =>
      import('@/features/services/detail/reviews/ServiceReviewsScreen').then(
        (module) => module.ServiceReviewsScreen,
      ),
    options: PushPopStackAnimationOptions,
  },
  [ServicePostingRoute.ServicePostingStack]: {
    load: () =>
      import('@/features/services/posting/ServicePostingNavigator').then(
        (module) => module.ServicePostingNavigator,
      ),
    address: { path: ServicePostingActionPath.ServicePosting },
    options: FullScreenModalOptions,
  },
};
