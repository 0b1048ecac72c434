import { ReportRoute } from '@/navigation/routes/people';
import { useScreenParams } from '@/navigation/useScreenParams';
import { ReportFrame } from './ReportFrame';
import { ReportReasons } from './ReportReasons';

/** Why something is reported. */
export function SelectReportReasonScreen() {
  const params = useScreenParams(ReportRoute.ReportReasons, 'id', 'reportType');
  return (
    params && (
      <ReportFrame reportType={params.reportType} hasBackButton={params.selectedReportReasons !== undefined}>
        <ReportReasons {...params} />
      </ReportFrame>
    )
  );
}
