import type { FormikHelpers } from 'formik';
import { useIntl } from 'react-intl';
import { DialogFormPage } from '@/kit/core/dialog/DialogFormPage';
import { refuseFields } from '@/kit/core/form/refuseFields';
import { useZipCodeValidation } from '@/kit/core/form/validation/zipCodeValidation';
import { useLatestCall } from '@/kit/core/hooks/useLatestCall';
import { LOCATION_DIALOG_TITLE_ID } from './LocationErrorPage';
import { type FoundLocation, LocationField } from './LocationField';
import { locationZipCodeMessages as messages } from './locationDialog.messages';

interface ZipCodeValues {
  zipCode: string;
}

export interface LocationDialogZipCodePageProps extends FoundLocation {
  /** Finds where the device is, or rejects. */
  onGetLocationByGeolocation: () => Promise<FoundLocation>;
  /** Finds the place of a ZIP code; rejects for an unknown one. */
  onGetLocationByZipCode: (values: ZipCodeValues) => Promise<FoundLocation>;
  /** Called with the new place. */
  onSetLocation: (location: FoundLocation) => void;
  onBack?: () => void;
  /** Called when the place is settled, changed or not. */
  onDone: () => void;
  /** Called when the device's location can't be found. */
  onNotFound: () => void;
  onClose: () => void;
  testId?: string;
}

export function LocationDialogZipCodePage({
  city,
  state,
  zipCode,
  onGetLocationByGeolocation,
  onGetLocationByZipCode,
  onSetLocation,
  onBack,
  onDone,
  onNotFound,
  onClose,
  testId,
}: LocationDialogZipCodePageProps) {
  const { formatMessage } = useIntl();
  const findDevice = useLatestCall(onGetLocationByGeolocation);
  const findPlace = useLatestCall(onGetLocationByZipCode);

  async function getMyLocation() {
    try {
      return (await findDevice.run())?.zipCode ?? '';
    } catch {
      onNotFound();
      return '';
    }
  }

  async function submit(values: ZipCodeValues, form: FormikHelpers<ZipCodeValues>) {
    if (values.zipCode === zipCode) return onDone();
    let place: FoundLocation | undefined;
    try {
      place = await findPlace.run(values);
    } catch {
      return refuseFields(form, values, { zipCode: formatMessage(messages.unknown) });
    }
    // No place means that people have left the page meanwhile.
    if (!place) return;
    onSetLocation(place);
    onDone();
  }

  return (
    <DialogFormPage
      title={formatMessage(messages.title)}
      titleId={LOCATION_DIALOG_TITLE_ID}
      onBack={onBack}
      onClose={onClose}
      scrollable
      initialValues={{ zipCode }}
      validationSchema={useZipCodeValidation()}
      onSubmit={submit}
      submitLabel={formatMessage(messages.apply)}
      submitTestId={testId && `${testId}-PrimaryActionButton`}
      testId={testId}
    >
      <LocationField
        name="zipCode"
        city={city}
        state={state}
        onGetMyLocation={getMyLocation}
        testId={testId && `${testId}-LocationField`}
      />
    </DialogFormPage>
  );
}
