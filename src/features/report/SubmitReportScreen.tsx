import { Formik } from 'formik';
import { useIntl } from 'react-intl';
import { object, string } from 'yup';
import { ReportReasonType } from '@/graphql/generated/schema';
import { NONE_OF_THE_ABOVE_ID } from '@/kit/features/report/reportReason';
import { ReportRoute } from '@/navigation/routes/people';
import type { ParamsOf } from '@/navigation/routes/route';
import { useScreenParams } from '@/navigation/useScreenParams';
import { ReportFrame } from './ReportFrame';
import { reportMessages } from './report.messages';
import { SubmitReportForm } from './SubmitReportForm';
import { useReportHeader } from './useReportHeader';
import { type ReportFormValues, useSubmitReport } from './useSubmitReport';

const initialValues: ReportFormValues = { note: '', blockUser: false };

/** The last step: what has been chosen, and what else there is to say. */
export function SubmitReportScreen() {
  const params = useScreenParams(ReportRoute.SubmitReport, 'id', 'reportType', 'reportReasons');
  return (
    params && (
      <ReportFrame reportType={params.reportType} hasBackButton>
        <Report {...params} />
      </ReportFrame>
    )
  );
}

function Report({ reportReasons, ...subject }: ParamsOf<typeof ReportRoute.SubmitReport>) {
  const { formatMessage } = useIntl();
  const { id, reportType } = subject;
  const { reportHeader, secondaryId } = useReportHeader(reportType, id);
  const reasonId = reportReasons.at(-1)?.id ?? '';
  const submit = useSubmitReport({ ...subject, reasonId, secondaryId });
  const requireNote = reasonId === NONE_OF_THE_ABOVE_ID;
  const rules = object({
    note: requireNote ? string().trim().required(formatMessage(reportMessages.noteRequired)) : string(),
  });
  return (
    <>
      {reportHeader}
      <Formik initialValues={initialValues} validationSchema={rules} onSubmit={submit}>
        <SubmitReportForm
          reasons={reportReasons}
          requireNote={requireNote}
          blockEnabled={reportType === ReportReasonType.User}
        />
      </Formik>
    </>
  );
}
