import {
  LDSelfResolutionAnalyticsController,
  type SelfResolutionElementName,
  type SelfResolutionUserRoleType,
} from '@/analytics/LDSelfResolutionAnalyticsController';

const { trackSelfResolutionUIEventShow, trackSelfResolutionUIEventClick } =
  LDSelfResolutionAnalyticsController;

type ScreenName = Parameters<typeof trackSelfResolutionUIEventShow>[1];

/** Logs what one side of a return sees and presses on a page. */
export const trackElements = (screenName: ScreenName, role: SelfResolutionUserRoleType) => ({
  show: (...elements: SelfResolutionElementName[]) => {
    for (const element of elements) trackSelfResolutionUIEventShow(element, screenName, role);
  },
  click: (element: SelfResolutionElementName) => trackSelfResolutionUIEventClick(element, screenName, role),
});
