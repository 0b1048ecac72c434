import { HelpArticleId } from '@/config/HelpArticleId';
import { ReportReasonType } from '@/graphql/generated/schema';
import { BottomSheetModal } from '@/kit/core/sheet/BottomSheetModal';
import { useHelpCenterNavigation } from '@/navigation/help/useHelpCenterNavigation';
import { LDNavigation } from '@/navigation/LDNavigation';
import { useReportNavigation } from '@/navigation/useReportNavigation';
import { useBlockNavigation } from '../block/useBlockNavigation';
import { useDiscussionData } from '../discussion/DiscussionDataContext';
import { useChatAnalytics } from '../header/useChatAnalytics';
import { SheetRow } from './SheetRow';
import { sheetMessages as messages } from './sheets.messages';

const NAME = 'DiscussionBottomSheet';

interface DiscussionBottomSheetProps {
  onClose: () => void;
  testId?: string;
}

/** For somebody who has trouble with the other person. */
export function DiscussionBottomSheet({ onClose, testId = NAME }: DiscussionBottomSheetProps) {
  const { otherUserProfile } = useDiscussionData();
  const { logClickReportHelp } = useChatAnalytics();
  const { navigateToHelpArticle } = useHelpCenterNavigation();
  const { navigateToSelectReportReason } = useReportNavigation();
  const { navigateToBlock } = useBlockNavigation();

  function openHelp() {
    logClickReportHelp();
    onClose();
    navigateToHelpArticle(HelpArticleId.MessagingTips);
  }

  function block() {
    onClose();
    navigateToBlock();
  }

  function report() {
    onClose();
    const id = otherUserProfile?.id;
    if (!id) return;
    LDNavigation.performWhenAvailable(() =>
      navigateToSelectReportReason({ id: String(id), reportType: ReportReasonType.User }),
    );
  }

  return (
    <BottomSheetModal name={NAME} portal={false} BottomSheetProps={{ onClose }} testId={testId}>
      <SheetRow label={messages.help} onClick={openHelp} testId={`${testId}.HelpButton`} />
      <SheetRow label={messages.block} onClick={block} testId={`${testId}.BlockButton`} />
      {otherUserProfile && (
        <SheetRow label={messages.report} onClick={report} testId={`${testId}.ReportButton`} />
      )}
    </BottomSheetModal>
  );
}
