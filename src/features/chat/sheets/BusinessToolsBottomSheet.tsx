import { useBusinessAccountNavigation } from '@/domain/account/useBusinessAccountNavigation';
import { useAutoResponderEnabled, useQuickRepliesEnabled } from '@/domain/account/useBusinessTools';
import { Clock } from '@/kit/core/icons/Clock';
import { QuickReplies } from '@/kit/core/icons/QuickReplies';
import { BottomSheetModal } from '@/kit/core/sheet/BottomSheetModal';
import { SheetRow } from './SheetRow';
import { sheetMessages as messages } from './sheets.messages';

const NAME = 'BusinessToolsBottomSheet';

/** What helps a business to answer. It stays open for the way back. */
export function BusinessToolsBottomSheet({ onClose }: { onClose: () => void }) {
  const { isQuickRepliesEnabled } = useQuickRepliesEnabled();
  const { isAutoResponderEnabled } = useAutoResponderEnabled();
  const { navigateToQuickReplies, navigateToAutoResponder } = useBusinessAccountNavigation();
  return (
    <BottomSheetModal name={NAME} portal={false} BottomSheetProps={{ onClose }} testId={NAME}>
      {isQuickRepliesEnabled && (
        <SheetRow
          icon={QuickReplies}
          label={messages.quickReplies}
          onClick={navigateToQuickReplies}
          testId={`${NAME}.QuickRepliesButton`}
        />
      )}
      {isAutoResponderEnabled && (
        <SheetRow
          icon={Clock}
          label={messages.autoResponder}
          onClick={navigateToAutoResponder}
          testId={`${NAME}.AutoResponderButton`}
        />
      )}
    </BottomSheetModal>
  );
}
