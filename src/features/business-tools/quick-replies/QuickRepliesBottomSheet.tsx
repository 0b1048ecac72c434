import { useIntl } from 'react-intl';
import { useBusinessAccountNavigation } from '@/domain/account/useBusinessAccountNavigation';
import { ButtonBase } from '@/kit/core/ButtonBase';
import { useDialog } from '@/kit/core/dialog/DialogProvider';
import { BottomSheetModal } from '@/kit/core/sheet/BottomSheetModal';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { useSetStatusModal } from '@/kit/native/status/useSetStatusModal';
import type { QuickReply } from '@/navigation/routes/account';
import { quickRepliesMessages as messages } from './quickReplies.messages';
import { useDeleteQuickReply } from './useDeleteQuickReply';

interface QuickRepliesBottomSheetProps {
  quickReply: QuickReply;
  onClose: () => void;
  testId: string;
}

/** What can be done with an answer that was written in advance. */
export function QuickRepliesBottomSheet({ quickReply, onClose, testId }: QuickRepliesBottomSheetProps) {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const { navigateToCreateQuickReply } = useBusinessAccountNavigation();
  const { openAcknowledgeDialog } = useDialog();
  const openStatus = useSetStatusModal();
  const { deleteQuickReply } = useDeleteQuickReply();

  function edit() {
    // The sheet has to close: it would keep the old text and offer it once more.
    onClose();
    navigateToCreateQuickReply({ quickReply });
  }

  async function deleteReply() {
    const status = openStatus(formatMessage(messages.deleting));
    onClose();
    try {
      await deleteQuickReply(quickReply.replyId);
      status.setStatusModalSuccess();
    } catch {
      status.setStatusModalError(formatMessage(messages.deleteFailed));
    }
  }

  const askWhetherToDelete = () =>
    openAcknowledgeDialog({
      cancelable: true,
      title: formatMessage(messages.deleteTitle),
      description: formatMessage(messages.deleteDescription),
      cancelAction: { label: formatMessage(messages.deleteCancel) },
      action: { label: formatMessage(messages.deleteConfirm), onPress: () => void deleteReply() },
    });

  return (
    <BottomSheetModal
      name="QuickRepliesBottomSheet"
      portal={false}
      BottomSheetProps={{ onClose, 'aria-label': quickReply.title }}
      testId={testId}
    >
      <ButtonBase onClick={edit} cx={styles.row} testId={`${testId}.edit`}>
        <Text variant="primaryBody1">{formatMessage(messages.edit)}</Text>
      </ButtonBase>
      <ButtonBase onClick={askWhetherToDelete} cx={styles.row} testId={`${testId}.delete`}>
        <Text variant="primaryBody1">{formatMessage(messages.delete)}</Text>
      </ButtonBase>
    </BottomSheetModal>
  );
}

const useStyles = makeStyles(({ touchTarget }) => ({
  row: { minHeight: touchTarget, justifyContent: 'center' },
}));
