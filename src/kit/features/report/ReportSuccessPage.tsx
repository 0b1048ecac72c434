import type { ReactNode } from 'react';
import { useIntl } from 'react-intl';
import { Button } from '@/kit/core/Button';
import { commonActions } from '@/kit/core/dialog/commonActions.messages';
import { DialogActions } from '@/kit/core/dialog/DialogActions';
import { DialogContent } from '@/kit/core/dialog/DialogContent';
import { ReportSummary } from './ReportSummary';
import { reportMessages as messages } from './report.messages';

interface ReportSuccessPageProps {
  selectMessage: string;
  note: string;
  handleClose: () => void;
  /** What was done besides the report. */
  children?: ReactNode;
  testId?: string;
}

/** Summary of the report after it was sent. */
export function ReportSuccessPage({
  selectMessage,
  note,
  handleClose,
  children,
  testId,
}: ReportSuccessPageProps) {
  const { formatMessage } = useIntl();
  return (
    <>
      <DialogContent scrollable>
        <ReportSummary title={formatMessage(messages.youSelected)} testId={testId}>
          {selectMessage}
        </ReportSummary>
        {note ? <ReportSummary title={formatMessage(messages.additionalNote)}>{note}</ReportSummary> : null}
        {children}
      </DialogContent>
      <DialogActions>
        <Button fullWidth variant="primary" size="large" onClick={handleClose}>
          {formatMessage(commonActions.done)}
        </Button>
      </DialogActions>
    </>
  );
}
