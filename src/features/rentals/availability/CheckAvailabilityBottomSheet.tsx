import { useRef, useState } from 'react';
import { useIntl } from 'react-intl';
import { Box } from '@/kit/core/Box';
import { commonActions } from '@/kit/core/dialog/commonActions.messages';
import { BackButton } from '@/kit/core/screen/BackButton';
import type { BottomSheetHandle } from '@/kit/core/sheet/BottomSheet';
import { BottomSheetModal } from '@/kit/core/sheet/BottomSheetModal';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { useRentalsAnalytics } from '../useRentalsAnalytics';
import { checkAvailabilityFormMessages as messages } from './availability.messages';
import { CheckAvailabilityForm } from './CheckAvailabilityForm';
import { CheckAvailabilityFormSuccessDialog } from './CheckAvailabilityFormSuccessDialog';
import { type AvailabilityContext, useRequestAvailability } from './useRequestAvailability';

interface CheckAvailabilityBottomSheetProps extends AvailabilityContext {
  onClose: () => void;
}

/** Asks a leasing agent about a home. It is open as long as it is mounted. */
export function CheckAvailabilityBottomSheet({ onClose, ...context }: CheckAvailabilityBottomSheetProps) {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const sheet = useRef<BottomSheetHandle>(null);
  const [isSent, setIsSent] = useState(false);
  const requestAvailability = useRequestAvailability(context);
  const { trackAvailabilityFormClose } = useRentalsAnalytics();
  const close = () => sheet.current?.close();
  return (
    <Box cx={styles.root}>
      <BottomSheetModal
        ref={sheet}
        name="CheckAvailabilityForm"
        // The sheet stays in place, without a portal: error dialogs and the legal pages lie above it.
        portal={false}
        BottomSheetProps={{
          onClose: () => {
            if (!isSent) trackAvailabilityFormClose(context);
            onClose();
          },
        }}
        ScreenHeaderProps={{
          title: isSent ? undefined : formatMessage(messages.contactAgentButton),
          rightAction: (
            <BackButton
              align="close"
              aria-label={formatMessage(commonActions.close)}
              onClick={close}
              testId="CheckAvailabilityForm.CloseButton"
            />
          ),
        }}
      >
        {isSent ? (
          <CheckAvailabilityFormSuccessDialog onClose={close} />
        ) : (
          <CheckAvailabilityForm onSubmit={async (form) => setIsSent(await requestAvailability(form))} />
        )}
      </BottomSheetModal>
    </Box>
  );
}

const useStyles = makeStyles(() => ({
  // The buttons that float over the page lie below it.
  root: { position: 'absolute', inset: 0, zIndex: 2, pointerEvents: 'box-none' },
}));
