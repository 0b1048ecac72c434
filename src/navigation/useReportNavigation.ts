import { LDNavigation } from './LDNavigation';
import { type ReportedSubject, ReportRoute } from './routes/people';

const navigation = {
  navigateToSelectReportReason: (params: ReportedSubject) =>
    LDNavigation.navigateToRoute(ReportRoute.ReportReasons, params),
};

/** Leads to the reasons for which a person, an item or a job can be reported. */
export const useReportNavigation = () => navigation;
