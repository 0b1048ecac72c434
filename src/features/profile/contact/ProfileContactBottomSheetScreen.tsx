import { useRef } from 'react';
import { useIntl } from 'react-intl';
import { formatPhoneNumber } from '@/config/format/phone';
import { useCallPhoneNumber } from '@/frame/useCallPhoneNumber';
import { useScreenEvents } from '@/frame/useScreenEvents';
import { commonActions } from '@/kit/core/dialog/commonActions.messages';
import { ListItem, ListItemText } from '@/kit/core/list/ListItem';
import { BackButton } from '@/kit/core/screen/BackButton';
import type { BottomSheetHandle } from '@/kit/core/sheet/BottomSheet';
import { BottomSheetModal } from '@/kit/core/sheet/BottomSheetModal';
import { ProfileRoute } from '@/navigation/routes/people';
import { useCloseScreen } from '@/navigation/useCloseScreen';
import { useCloseWhen } from '@/navigation/useCloseWhen';
import { useRouteParams } from '@/navigation/useRouteParams';
import { callMessage, cancelMessage } from './contact.messages';

const NAME = ProfileRoute.ProfileContactBottomSheet;

/** Offers to call a number. */
export function ProfileContactBottomSheetScreen() {
  const { formatMessage } = useIntl();
  const { phoneNumber = '' } = useRouteParams<{ phoneNumber: string }>();
  const closeScreen = useCloseScreen();
  const { showCallDialog } = useCallPhoneNumber();
  const sheet = useRef<BottomSheetHandle>(null);
  useScreenEvents(NAME);

  // Links can hold any text.
  const readable = formatPhoneNumber(phoneNumber);
  useCloseWhen(!readable);
  if (!readable) return null;

  const close = () => sheet.current?.close();
  return (
    <BottomSheetModal
      ref={sheet}
      name={NAME}
      portal={false}
      BottomSheetProps={{ onClose: () => closeScreen() }}
      ScreenHeaderProps={{
        rightAction: (
          <BackButton
            align="close"
            aria-label={formatMessage(commonActions.close)}
            onClick={close}
            testId={`${NAME}.CloseButton`}
          />
        ),
      }}
      // The rows have margins of their own.
      ScreenContentProps={{ gutter: false }}
      testId={`${NAME}.bottomSheet`}
    >
      <ListItem
        onClick={() => void showCallDialog(phoneNumber).catch(() => undefined)}
        testId={`${NAME}.callBtn`}
      >
        <ListItemText primary={formatMessage(callMessage, { phoneNumber: readable })} />
      </ListItem>
      <ListItem onClick={close} testId={`${NAME}.cancelBtn`}>
        <ListItemText primary={formatMessage(cancelMessage)} />
      </ListItem>
    </BottomSheetModal>
  );
}
