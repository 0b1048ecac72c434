import { useState } from 'react';
import type { ReportAnswer, ReportFormValues } from './reportReason';

/** The way through a report: reasons, each more precise than the one before, then a note, then the thanks. */
export function useReportSteps<Reason>(
  send: (path: readonly Reason[], values: ReportFormValues) => Promise<ReportAnswer>,
) {
  const [path, setPath] = useState<readonly Reason[]>([]);
  const [sent, setSent] = useState<ReportFormValues>();

  return {
    path,
    sent,
    choose: (reason: Reason) => setPath([...path, reason]),
    goBack: path.length > 0 && !sent ? () => setPath(path.slice(0, -1)) : undefined,
    submit: async (values: ReportFormValues) => {
      const answer = await send(path, values);
      if (!answer?.error) {
        // People may have gone back while the report was sent: show the reasons that were sent.
        setPath(path);
        setSent(values);
      }
      return answer;
    },
  };
}
