import { logEvent } from '@/analytics/logEvent';
import { ownNames, type ValueOf } from '@/analytics/ownNames';
import { AnalyticsElementType, buildClickEventParams } from '@/analytics/uiEvent';
import { BusinessPortalRoute } from '@/navigation/routes/account';

const BusinessPortalEventName = { BusinessPortalUIEvent: 'business_portal_ui_event' } as const;
const BusinessPortalElementName = ownNames('Ok', 'Close');

const click = (element: ValueOf<typeof BusinessPortalElementName>) => () =>
  logEvent(
    BusinessPortalEventName.BusinessPortalUIEvent,
    buildClickEventParams(
      BusinessPortalRoute.BusinessPortalLandingPage,
      element,
      AnalyticsElementType.Button,
    ),
  );

const operations = {
  trackLandingPageOkClick: click(BusinessPortalElementName.Ok),
  trackLandingPageCloseClick: click(BusinessPortalElementName.Close),
};

export const useBusinessPortalAnalytics = () => operations;
