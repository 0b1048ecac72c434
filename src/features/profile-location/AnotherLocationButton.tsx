import { useIntl } from 'react-intl';
import { useAddProfileLocationAnalytics } from '@/analytics/account/useAddProfileLocationAnalytics';
import type { LocationDetails } from '@/domain/location/LocationDetails';
import type { LocationPickerProps } from '@/domain/location/picker/LocationPickerModalContent';
import { LocationPickerType } from '@/domain/location/picker/LocationPickerType';
import { useAddProfileLocation } from '@/domain/location/profile/AddProfileLocationProvider';
import { useNavigateToAddProfileLocation } from '@/domain/location/profile/useNavigateToAddProfileLocation';
import { useProfileAlertToast } from '@/domain/location/profile/useProfileAlertToast';
import { usePresentError } from '@/frame/usePresentError';
import { Button, type ButtonProps } from '@/kit/core/Button';
import { LDCommonNavs } from '@/navigation/LDCommonNavs';
import { LDNavigation } from '@/navigation/LDNavigation';
import { useCloseScreen } from '@/navigation/useCloseScreen';
import { addProfileLocationMessages as messages } from './addProfileLocation.messages';

/** The picker has closed by then. */
const REOPEN_DELAY = 200;

interface AnotherLocationButtonProps extends Pick<ButtonProps, 'variant' | 'cx' | 'testId'> {
  screenName: string;
  /** Rejects what the server refuses. */
  updateLocation: (place: LocationDetails) => Promise<void>;
}

/** Leaves the sheet for the location picker, and comes back if nothing is picked there. */
export function AnotherLocationButton({
  screenName,
  updateLocation,
  variant = 'flat',
  cx,
  testId,
}: AnotherLocationButtonProps) {
  const { formatMessage } = useIntl();
  const { trackUseAnotherLocationClick } = useAddProfileLocationAnalytics();
  const { navigateToAddProfileLocation } = useNavigateToAddProfileLocation();
  const closeScreen = useCloseScreen();
  const { setStoreModalAsSeen } = useAddProfileLocation();
  const { showProfileAlertToast } = useProfileAlertToast();
  const presentError = usePresentError();

  async function save(place: LocationDetails) {
    try {
      await updateLocation(place);
    } catch (error) {
      presentError({ error });
      return;
    }
    setStoreModalAsSeen().catch(() => undefined);
    showProfileAlertToast();
  }

  function openPicker() {
    trackUseAnotherLocationClick();
    const picker: LocationPickerProps = {
      testID: testId && `${testId}.locationPicker`,
      screenName,
      pickerType: LocationPickerType.Profile,
      onCancel: () => setTimeout(navigateToAddProfileLocation, REOPEN_DELAY),
      // The location picker closes while the place is saved.
      resultCallback: (place) => void save(place),
    };
    closeScreen(() => LDNavigation.performWhenAvailable(() => LDCommonNavs.presentLocationPicker(picker)));
  }

  return (
    <Button variant={variant} cx={cx} onClick={openPicker} testId={testId}>
      {formatMessage(messages.anotherLocation)}
    </Button>
  );
}
