import { useRef } from 'react';
import { useIntl } from 'react-intl';
import { useScreenEvents } from '@/frame/useScreenEvents';
import { CloseButton } from '@/kit/core/screen/CloseButton';
import type { BottomSheetHandle } from '@/kit/core/sheet/BottomSheet';
import { BottomSheetModal } from '@/kit/core/sheet/BottomSheetModal';
import type { SavedListForm } from '@/navigation/routes/search';
import { useCloseScreen } from '@/navigation/useCloseScreen';
import { CreateSavedListContent } from './CreateSavedListContent';
import { sheetMessages as messages } from './sheet.messages';

interface SavedListSheetProps {
  /** Screen name, for analytics. */
  name: string;
  title?: string;
  form: SavedListForm;
  /** The close button has been pressed. */
  onClosePress?: () => void;
}

/** A routed sheet that names a list of saved items. */
export function SavedListSheet({ name, title, form, onClosePress }: SavedListSheetProps) {
  const { formatMessage } = useIntl();
  const closeScreen = useCloseScreen();
  const sheet = useRef<BottomSheetHandle>(null);
  useScreenEvents(name);

  function close() {
    onClosePress?.();
    sheet.current?.close();
  }

  return (
    <BottomSheetModal
      ref={sheet}
      name={name}
      portal={false}
      ScreenHeaderProps={{
        title: title || formatMessage(messages.createTitle),
        rightAction: <CloseButton onClick={close} />,
      }}
      BottomSheetProps={{ onClose: () => closeScreen() }}
    >
      <CreateSavedListContent {...form} onSubmit={() => sheet.current?.close()} />
    </BottomSheetModal>
  );
}
