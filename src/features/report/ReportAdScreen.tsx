import { ReportReasonType } from '@/graphql/generated/schema';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import { useScreenParams } from '@/navigation/useScreenParams';
import { ReportFrame } from './ReportFrame';
import { ReportReasons } from './ReportReasons';

/** Why an ad is reported. */
export function ReportAdScreen() {
  const params = useScreenParams(LDNavigableRoute.ReportAd, 'adId');
  return (
    params && (
      <ReportFrame reportType={ReportReasonType.Ads} hasBackButton={false}>
        <ReportReasons id={params.adId} reportType={ReportReasonType.Ads} />
      </ReportFrame>
    )
  );
}
