import { useRef } from 'react';
import { useIntl } from 'react-intl';
import { useScreenEvents } from '@/frame/useScreenEvents';
import { commonActions } from '@/kit/core/dialog/commonActions.messages';
import { CloseOutlinedRight } from '@/kit/core/icons/CloseOutlinedRight';
import { ActionIcon } from '@/kit/core/screen/ActionIcon';
import type { BottomSheetHandle } from '@/kit/core/sheet/BottomSheet';
import { BottomSheetModal } from '@/kit/core/sheet/BottomSheetModal';
import { useCloseScreen } from '@/navigation/useCloseScreen';
import { useRequiredRouteParams } from '@/navigation/useRouteParams';
import { CreateSavedListContent, type SavedListForm } from './CreateSavedListContent';
import { sheetMessages as messages } from './sheet.messages';

const NAME = 'createSavedListScreen';

interface CreateSavedListParams extends SavedListForm {
  handleLeftButtonClick?: () => void;
}

/** A sheet with the form for a new list of saved items. */
export function CreateSavedListScreen() {
  const { formatMessage } = useIntl();
  const params = useRequiredRouteParams<CreateSavedListParams>('logButtonEvent', 'logDialogEvent');
  const closeScreen = useCloseScreen();
  const sheet = useRef<BottomSheetHandle>(null);
  useScreenEvents(NAME);
  if (!params) return null;

  function close() {
    params?.handleLeftButtonClick?.();
    sheet.current?.close();
  }

  return (
    <BottomSheetModal
      ref={sheet}
      name={NAME}
      portal={false}
      ScreenHeaderProps={{
        title: formatMessage(messages.createTitle),
        rightAction: (
          <ActionIcon align="right" aria-label={formatMessage(commonActions.close)} onClick={close}>
            <CloseOutlinedRight />
          </ActionIcon>
        ),
      }}
      BottomSheetProps={{ onClose: () => closeScreen() }}
    >
      <CreateSavedListContent {...params} onSubmit={() => sheet.current?.close()} />
    </BottomSheetModal>
  );
}
