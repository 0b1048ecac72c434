import { useIntl } from 'react-intl';
import { useGetReportReasonsQuery } from '@/graphql/generated/reports';
import { Box } from '@/kit/core/Box';
import { SPINNER_SIZE_LARGE, Spinner } from '@/kit/core/Spinner';
import { NONE_OF_THE_ABOVE_ID } from '@/kit/features/report/reportReason';
import { LDCommonErrorState } from '@/kit/native/LDCommonErrorState';
import { type ReportReason, ReportRoute } from '@/navigation/routes/people';
import type { ParamsOf } from '@/navigation/routes/route';
import { useStackNavigation } from '@/navigation/useStackNavigation';
import { ReportReasonList } from './ReportReasonList';
import { listTitles, reportMessages } from './report.messages';
import { useReportHeader } from './useReportHeader';

type ReportReasonsProps = ParamsOf<typeof ReportRoute.ReportReasons>;

/** What people can say against something. A reason with more precise ones leads to a screen with those. */
export function ReportReasons({ reportReasons, selectedReportReasons = [], ...subject }: ReportReasonsProps) {
  const { formatMessage } = useIntl();
  const navigation = useStackNavigation();
  const { id, reportType } = subject;
  const header = useReportHeader(reportType, id);
  const all = useGetReportReasonsQuery({
    variables: { type: reportType },
    skip: reportReasons !== undefined,
  });
  const found = all.data?.getReportReasons;
  const reasons =
    reportReasons ??
    (found && [...found, { id: NONE_OF_THE_ABOVE_ID, name: formatMessage(reportMessages.noneOfTheAbove) }]);

  const selectReason = (reason: ReportReason) => {
    const chain = [...selectedReportReasons, reason];
    if (reason.children?.length) {
      navigation.push(ReportRoute.ReportReasons, {
        ...subject,
        reportReasons: reason.children,
        selectedReportReasons: chain,
      });
    } else {
      navigation.navigate(ReportRoute.SubmitReport, { ...subject, reportReasons: chain });
    }
  };

  if (all.error || header.error) {
    return (
      <LDCommonErrorState
        error={all.error ?? header.error}
        buttonHandler={() => (all.error ? all.refetch() : header.refetch())}
      />
    );
  }
  if (!reasons || header.loading) {
    return (
      <Box cx={{ flexGrow: 1, justifyContent: 'center' }}>
        <Spinner size={SPINNER_SIZE_LARGE} />
      </Box>
    );
  }
  return (
    <>
      {header.reportHeader}
      <ReportReasonList
        title={selectedReportReasons.at(-1)?.name || formatMessage(listTitles[reportType])}
        reasons={reasons}
        onReportReasonSelected={selectReason}
      />
    </>
  );
}
