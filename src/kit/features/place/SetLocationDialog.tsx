import { useState } from 'react';
import { useIntl } from 'react-intl';
import { FormDialog, type FormDialogProps } from '@/kit/core/dialog/FormDialog';
import { useDialogState } from '@/kit/core/dialog/useDialogState';
import { LocationDialogError } from './LocationDialogError';
import { type FoundLocation, LocationField } from './LocationField';
import { setLocationMessages as messages } from './locationDialog.messages';

interface ZipCodeValues {
  zipCode: string;
}

export interface SetLocationDialogProps<Values extends ZipCodeValues>
  extends Pick<
    FormDialogProps<Values>,
    'open' | 'onClose' | 'onSubmit' | 'initialValues' | 'validationSchema' | 'testId' | 'ref'
  > {
  /** Finds where the device is, or rejects. */
  getLocation: () => Promise<FoundLocation>;
}

/** Asks where somebody lives. Its owner saves the place, and closes the dialog. */
export function SetLocationDialog<Values extends ZipCodeValues>({
  getLocation,
  ...props
}: SetLocationDialogProps<Values>) {
  const { open, onClose, testId } = props;
  const { formatMessage } = useIntl();
  const [place, setPlace] = useState<FoundLocation>();
  const [hasFailed, setHasFailed] = useDialogState<boolean>(open, false);

  async function getMyLocation() {
    try {
      const found = await getLocation();
      setPlace(found);
      return found.zipCode;
    } catch {
      setHasFailed(true);
      return '';
    }
  }

  if (hasFailed) {
    return (
      <LocationDialogError open={open} onClose={() => onClose?.()} testId={testId && `${testId}Error`} />
    );
  }
  return (
    <FormDialog
      {...props}
      title={formatMessage(messages.title)}
      titleId="set-location-dialog-title"
      canSubmit={({ dirty, values }) => dirty && values.zipCode !== ''}
      submitLabel={formatMessage(messages.apply)}
    >
      <LocationField
        name="zipCode"
        city={place?.city}
        state={place?.state}
        onGetMyLocation={getMyLocation}
        testId={testId && `${testId}LocationField`}
      />
    </FormDialog>
  );
}
