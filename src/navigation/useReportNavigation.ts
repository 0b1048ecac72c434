import { LDNavigation } from './LDNavigation';
import { ReportRoute } from './routes/people';

const navigation = {
  navigateToSelectReportReason: (params: object) =>
    LDNavigation.navigateToRoute(ReportRoute.ReportReasons, params),
};

/** Leads to the reasons for which a person, an item or a job can be reported. */
export const useReportNavigation = () => navigation;
