import { useRoute } from '@react-navigation/native';
import { logBrazeEvent } from '@/analytics/braze';
import { logEvent } from '@/analytics/logEvent';
import { AnalyticsActionType, AnalyticsElementType, buildUIEventParams } from '@/analytics/uiEvent';
import type { ServicePost } from '@/graphql/generated/schema';
import { OS } from '@/platform/device/os';
import { useDeviceId } from '@/state/device';
import { useAuthUserId } from '@/state/session/session';
import { ServicesPostElementNames, ServicesPostEventTypes, ServicesPostOrigin } from './servicePostNames';

const { ServicesPostUIEvent, ServicesPostFormInitiated } = ServicesPostEventTypes;
const { Click, FormFill, Show } = AnalyticsActionType;
const { Button, Screen } = AnalyticsElementType;

type PostedService = Partial<
  Pick<ServicePost, 'businessName' | 'id' | 'categoryId' | 'expirationDate' | 'location'>
>;

function logCompleted(event: string, service: PostedService) {
  const params = {
    business_name: service.businessName,
    service_id: service.id,
    service_category: service.categoryId,
    service_expiration_date: service.expirationDate,
    service_location: service.location,
  };
  logEvent(event, params);
  logBrazeEvent(event, params);
}

/** Analytics of what people do while they post a service. */
export function useServicePostingAnalytics() {
  const { name: routeName } = useRoute();
  const person = { platform: OS, device_id: useDeviceId(), user_id: useAuthUserId() };
  const logClick = (element: ServicesPostElementNames) =>
    logEvent(ServicesPostUIEvent, buildUIEventParams(routeName, element, Button, Click));

  return {
    trackServicePostFABClick(flowSessionId: string, screenName: ServicesPostOrigin) {
      const { PostAService } = ServicesPostElementNames;
      logEvent(ServicesPostUIEvent, {
        ...buildUIEventParams(screenName, PostAService, Button, Click),
        flow_session_id: flowSessionId,
      });
      logBrazeEvent(ServicesPostUIEvent, {
        ...buildUIEventParams(ServicesPostOrigin.ServicesHomeFeed, PostAService, Button, Click),
        ...person,
      });
    },
    trackServicePostFlowCompleted: (service: PostedService) =>
      logCompleted(ServicesPostEventTypes.ServicesPostFlowCompleted, service),
    trackServiceRepostFlowCompleted: (service: PostedService) =>
      logCompleted(ServicesPostEventTypes.ServicesRepostFlowCompleted, service),
    trackServicePostScreenImpression: () =>
      logEvent(ServicesPostUIEvent, buildUIEventParams(routeName, ServicesPostUIEvent, Screen, Show)),
    trackServicePostingButtonClick: logClick,
    trackCertaloClick: logClick,
    trackImportGoogleReviewsClick: () => logClick(ServicesPostElementNames.ImportGoogleReviewsButton),
    trackServicePostDraftCreated: () =>
      logBrazeEvent(ServicesPostFormInitiated, {
        ...buildUIEventParams(routeName, ServicesPostFormInitiated, Screen, FormFill),
        ...person,
      }),
  };
}
