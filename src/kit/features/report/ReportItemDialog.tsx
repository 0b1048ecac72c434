import { useFormikContext } from 'formik';
import type { Ref } from 'react';
import { useIntl } from 'react-intl';
import type { ViewInstance } from 'react-native';
import type { BoxProps } from '@/kit/core/Box';
import { Divider } from '@/kit/core/Divider';
import { Dialog } from '@/kit/core/dialog/Dialog';
import { DialogHeader } from '@/kit/core/dialog/DialogHeader';
import { ErrorDialog } from '@/kit/core/dialog/ErrorDialog';
import { useIsMobile } from '@/kit/core/hooks/useMediaQuery';
import { CloseOutlinedRight } from '@/kit/core/icons/CloseOutlinedRight';
import { ReportFormPage } from './ReportFormPage';
import { ReportItemListingInfo } from './ReportItemListingInfo';
import { ReportReasonPage } from './ReportReasonPage';
import { ReportSentNotice } from './ReportSentNotice';
import { ReportSuccessPage } from './ReportSuccessPage';
import { reportItemMessages as messages, soldByMessage } from './report.messages';
import { NONE_OF_THE_ABOVE_ID, type ReportAnswer, type ReportReason } from './reportReason';
import { useNoneOfTheAbove } from './useNoneOfTheAbove';
import { useReportSteps } from './useReportSteps';

export interface ItemReportReason extends ReportReason {
  childReasons?: readonly ItemReportReason[];
}

interface ItemReportStepsProps {
  item: { image: { src?: string | null }; title: string };
  seller: { username: string };
  reasons: readonly ItemReportReason[];
  onClose: () => void;
  onReportItemSubmit: (report: { reason: ItemReportReason; notes: string }) => Promise<ReportAnswer>;
  /** Also offers "None of the above", which has to be explained. */
  required?: boolean;
  /** Makes the texts speak of a job, not of an item. */
  isJob?: boolean;
  testId?: string;
}

export interface ReportItemDialogProps extends ItemReportStepsProps {
  open: boolean;
  cx?: BoxProps['cx'];
  ref?: Ref<ViewInstance>;
}

/** Reports an item or a job. Its owner sends the report. */
export function ReportItemDialog({ open, cx, ref, ...steps }: ReportItemDialogProps) {
  const { formatMessage } = useIntl();
  const isMobile = useIsMobile();
  const { onClose, isJob, testId } = steps;
  return (
    <Dialog
      ref={ref}
      open={open}
      onClose={onClose}
      disableBackdropClick
      fullScreen={isMobile}
      aria-label={formatMessage(isJob ? messages.jobTitle : messages.title)}
      cx={[!isMobile && { height: 600 }, cx]}
      testId={testId}
    >
      {/* Report steps unmount with the dialog, so that the next report starts from the first page. */}
      <ItemReportSteps {...steps} />
    </Dialog>
  );
}

function ItemReportSteps({
  item,
  seller: { username },
  reasons,
  onClose,
  onReportItemSubmit,
  required = false,
  isJob = false,
  testId,
}: ItemReportStepsProps) {
  const { formatMessage } = useIntl();
  const { path, sent, choose, goBack, submit } = useReportSteps<ItemReportReason>(
    async (chosen, { note }) => {
      const reason = chosen.at(-1);
      return reason && onReportItemSubmit({ reason, notes: note });
    },
  );
  const reason = path.at(-1);
  const allReasons = [...reasons, ...useNoneOfTheAbove(required)];
  const choices = reason ? (reason.childReasons ?? []) : allReasons;

  return (
    <>
      <DialogHeader
        title={formatMessage(isJob ? messages.jobTitle : messages.title)}
        backAction={goBack && { onClick: goBack }}
        closeAction={{ onClick: onClose, icon: CloseOutlinedRight }}
        testId={testId && `${testId}DialogHeader`}
      />
      {sent && <ReportSentNotice />}
      <ReportItemListingInfo
        image={item.image.src}
        title={item.title}
        subTitle={isJob ? username : formatMessage(soldByMessage, { username })}
      />
      <Divider />
      {sent && reason ? (
        <ReportSuccessPage selectMessage={reason.label} note={sent.note} handleClose={onClose} />
      ) : !reason || choices.length > 0 ? (
        <ReportReasonPage
          key={path.length}
          question={formatMessage(isJob ? messages.jobQuestion : messages.question)}
          subTitle={reason?.label}
          reasons={choices}
          onChoose={choose}
          testId={testId && `${testId}Reason`}
        />
      ) : (
        <ReportFormPage
          selectMessage={reason.label}
          requireNote={reason.value === NONE_OF_THE_ABOVE_ID}
          autoFocus
          onSubmit={submit}
        >
          <SubmitError />
        </ReportFormPage>
      )}
    </>
  );
}

function SubmitError() {
  const { status, setStatus } = useFormikContext();
  return (
    <ErrorDialog open={status !== undefined} state={{ error: status }} onClose={() => setStatus(undefined)} />
  );
}
