import { useIntl } from 'react-intl';
import { Dialog } from '@/kit/core/dialog/Dialog';
import { DialogContent } from '@/kit/core/dialog/DialogContent';
import { DialogHeader } from '@/kit/core/dialog/DialogHeader';
import { useIsMobile } from '@/kit/core/hooks/useMediaQuery';
import { AddPaymentMethodForm, type AddPaymentMethodFormProps } from './AddPaymentMethodForm';
import { addPaymentMethodMessages as messages } from './addPaymentMethod.messages';

interface AddPaymentMethodDialogProps extends AddPaymentMethodFormProps {
  open: boolean;
  onClose: () => void;
  title?: string;
  testId?: string;
}

const TITLE_ID = 'add-card-dialog-title';

/** The form for a card in a dialog, which its owner closes. */
export function AddPaymentMethodDialog({
  open,
  onClose,
  title,
  testId,
  ...form
}: AddPaymentMethodDialogProps) {
  const { formatMessage } = useIntl();
  return (
    <Dialog
      open={open}
      onClose={onClose}
      fullScreen={useIsMobile()}
      aria-labelledby={TITLE_ID}
      testId={testId}
    >
      <DialogHeader
        title={title || formatMessage(messages.title)}
        DialogTitleProps={{ id: TITLE_ID }}
        closeAction={{ onClick: onClose }}
        testId={testId && `${testId}DialogHeader`}
      />
      <DialogContent scrollable>
        <AddPaymentMethodForm {...form} />
      </DialogContent>
    </Dialog>
  );
}
