import { useRef, useState } from 'react';
import { useIntl } from 'react-intl';
import { useBlockUser } from '@/domain/people/useBlockUser';
import { usePresentError } from '@/frame/usePresentError';
import {
  useReportJobMutation,
  useReportListingMutation,
  useReportUserMutation,
} from '@/graphql/generated/reports';
import { BlockUserSource, ReportReasonType } from '@/graphql/generated/schema';
import { useProvideToast } from '@/kit/core/toast/ToastProvider';
import { LDNavigation } from '@/navigation/LDNavigation';
import { MessagesRoute } from '@/navigation/routes/messages';
import type { ReportedSubject } from '@/navigation/routes/people';
import { useCloseScreen } from '@/navigation/useCloseScreen';
import { logError } from '@/platform/debugLog';
import { reportMessages } from './report.messages';

export interface ReportFormValues {
  note: string;
  blockUser: boolean;
}

interface Report extends ReportedSubject {
  reasonId: string;
  /** Id of the person who offers a reported job. */
  secondaryId?: string;
}

/** Sends the report, blocks the person if that was asked for, and closes the flow. Never rejects. */
export function useSubmitReport({ id, reportType, reasonId, secondaryId, reportUserCallback }: Report) {
  const [reportUser] = useReportUserMutation();
  const [reportListing] = useReportListingMutation();
  const [reportJob] = useReportJobMutation();
  const { blockUser } = useBlockUser({ userId: id, source: BlockUserSource.ReportFlow });
  // When only the blocking fails, the next press goes on with that.
  const hasReported = useRef(false);
  const isUser = reportType === ReportReasonType.User;
  const { formatMessage } = useIntl();
  const { showToast } = useProvideToast();
  const presentError = usePresentError();
  // A conversation with the reported person goes too.
  const [isFromChat] = useState(() => LDNavigation.getPreviousRoute()?.name === MessagesRoute.Discussion);
  const closeFlow = useCloseScreen({ wholeFlow: true, count: isUser && isFromChat ? 2 : 1 });

  const send = async (note: string) => {
    if (isUser) {
      await reportUser({ variables: { data: { reportedUserId: id, reasonId, additionalText: note } } });
    } else if (reportType === ReportReasonType.Job) {
      const reportedJobOwnerId = secondaryId ?? '';
      await reportJob({
        variables: { input: { reasonId, reportedJobId: id, reportedJobOwnerId, additionalText: note } },
      });
    } else {
      await reportListing({ variables: { listingId: id, reasonId, notes: note } });
    }
  };

  const tellOpener = async () => {
    try {
      await reportUserCallback?.();
    } catch (error) {
      logError(error, 'After a report');
    }
  };

  return async (values: ReportFormValues) => {
    try {
      if (!hasReported.current) {
        await send(values.note);
        hasReported.current = true;
        if (isUser) await tellOpener();
      }
      if (isUser && values.blockUser) await blockUser();
      closeFlow();
      showToast({ title: formatMessage(reportMessages.thanks) });
    } catch (error) {
      presentError({ error });
    }
  };
}
