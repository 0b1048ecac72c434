import type { Ref } from 'react';
import { useIntl } from 'react-intl';
import type { ViewInstance } from 'react-native';
import { object, string } from 'yup';
import { Dialog } from '@/kit/core/dialog/Dialog';
import { DialogFormPage } from '@/kit/core/dialog/DialogFormPage';
import { dobMask } from '@/kit/core/form/masks';
import { TextField } from '@/kit/core/form/TextField';
import { useDobValidation } from '@/kit/core/form/validation/useDobValidation';
import { useIsMobile } from '@/kit/core/hooks/useMediaQuery';
import { Link } from '@/kit/core/Link';
import { Text } from '@/kit/core/Text';
import { PaymentInfoDisclaimer } from '../payment/PaymentInfoDisclaimer';
import { PoweredByStripeDisclaimer } from '../payment/PoweredByStripeDisclaimer';
import { verifyInfoMessages as messages, verifyInfoDescription } from './verifyInfoDialog.messages';

export interface LegalPerson {
  firstName: string;
  lastName: string;
  /** Date of birth: month, day and year in eight digits. */
  dob: string;
}

export interface VerifyInfoDialogProps {
  open: boolean;
  onSubmit: (person: LegalPerson) => unknown;
  /** Called when the close button is pressed. */
  onCancel: () => void;
  /** Called for the back key and for a press beside the dialog. */
  onClose: () => void;
  onLearnMore: () => void;
  testId?: string;
  ref?: Ref<ViewInstance>;
}

const TITLE_ID = 'verify-info-dialog-title';

const initialValues: LegalPerson = { firstName: '', lastName: '', dob: '' };

/** Asks for what the card processor must know of a person. */
export function VerifyInfoDialog({
  open,
  onSubmit,
  onCancel,
  onClose,
  onLearnMore,
  testId,
  ref,
}: VerifyInfoDialogProps) {
  const { formatMessage } = useIntl();
  const name = string().required(formatMessage(messages.required));
  const validationSchema = object({ firstName: name, lastName: name, dob: useDobValidation() });
  return (
    <Dialog
      ref={ref}
      fullScreen={useIsMobile()}
      open={open}
      onClose={onClose}
      aria-labelledby={TITLE_ID}
      testId={testId}
    >
      <DialogFormPage
        title={formatMessage(messages.title)}
        titleId={TITLE_ID}
        onClose={onCancel}
        scrollable
        initialValues={initialValues}
        validationSchema={validationSchema}
        validateOnMount
        onSubmit={onSubmit}
        canSubmit={({ isValid }) => isValid}
        submitLabel={formatMessage(messages.save)}
        testId={testId}
      >
        <Text>
          {formatMessage(verifyInfoDescription, {
            b: (parts) => (
              <Text key="name" variant="primaryBody1">
                {parts}
              </Text>
            ),
            link: (parts) => (
              <Link key="link" variant="inherit" onClick={onLearnMore}>
                {parts}
              </Link>
            ),
          })}
        </Text>
        <TextField
          id="first-name"
          name="firstName"
          label={formatMessage(messages.firstName)}
          InputProps={{ autoFocus: true, autoComplete: 'given-name', autoCapitalize: 'words' }}
        />
        <TextField
          id="last-name"
          name="lastName"
          label={formatMessage(messages.lastName)}
          InputProps={{ autoComplete: 'family-name', autoCapitalize: 'words' }}
        />
        <TextField
          id="dob"
          name="dob"
          label={formatMessage(messages.dob)}
          InputProps={{
            mask: dobMask,
            placeholder: 'MM/DD/YYYY',
            inputMode: 'numeric',
            autoComplete: 'birthdate-full',
          }}
        />
        <PaymentInfoDisclaimer />
        <PoweredByStripeDisclaimer />
      </DialogFormPage>
    </Dialog>
  );
}
