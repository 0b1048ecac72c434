import { type Ref, useId } from 'react';
import { useIntl } from 'react-intl';
import type { View } from 'react-native';
import { ItemSellerRow } from '@/domain/listing/ItemSellerRow';
import { useCurrentUser } from '@/domain/session/useCurrentUser';
import { UserSellerType } from '@/graphql/generated/schema';
import { Box } from '@/kit/core/Box';
import { Button } from '@/kit/core/Button';
import { Dialog } from '@/kit/core/dialog/Dialog';
import { DialogContent } from '@/kit/core/dialog/DialogContent';
import { Text } from '@/kit/core/Text';
import type { LocationDetails } from '../LocationDetails';
import { useAddProfileLocation } from './AddProfileLocationProvider';
import { getOwnProfileRow } from './getOwnProfileRow';
import { updateLocationMessages as messages, updateLocationTitle } from './profileLocation.messages';
import { useChangeProfileLocation } from './useChangeProfileLocation';
import { useProfileAlertToast } from './useProfileAlertToast';

export interface UpdateLocationModalProps {
  open: boolean;
  onClose: () => void;
  /** Where the user searches now. */
  location?: LocationDetails;
  testId?: string;
  ref?: Ref<View>;
}

/** Asks people who search in another state whether their profile moves along. */
export function UpdateLocationModal({
  open,
  onClose,
  location,
  testId = 'UpdateLocationModal',
  ref,
}: UpdateLocationModalProps) {
  const { formatMessage } = useIntl();
  const titleId = useId();
  const { user } = useCurrentUser();
  const { setStoreModalAsSeen } = useAddProfileLocation();
  const changeProfileLocation = useChangeProfileLocation();
  const { showProfileAlertToast, showProfileErrorToast } = useProfileAlertToast();
  const profilePlace = user?.profile?.location?.publicName;
  const rememberAnswer = () => setStoreModalAsSeen().catch(() => undefined);

  async function accept(place: LocationDetails) {
    onClose();
    try {
      await changeProfileLocation(place);
    } catch {
      // Nothing is remembered: they may be asked again.
      showProfileErrorToast();
      return;
    }
    rememberAnswer();
    showProfileAlertToast();
  }

  function decline() {
    rememberAnswer();
    onClose();
  }

  return (
    <Dialog
      aria-labelledby={titleId}
      open={open && Boolean(profilePlace && location?.locationName)}
      onClose={decline}
    >
      <DialogContent scrollable testId={testId}>
        <Box ref={ref} cx={{ gap: 16 }}>
          <Text id={titleId} component="h1" variant="h5" align="center" testId={`${testId}Title`}>
            {formatMessage(updateLocationTitle, { location: location?.locationName ?? '' })}
          </Text>
          <Text variant="secondaryBody1">{formatMessage(messages.currentProfile)}</Text>
          <ItemSellerRow
            {...getOwnProfileRow(user)}
            variant={UserSellerType.Consumer}
            location={profilePlace}
            isLocationOverride
            isProfileCard
          />
          <Button
            variant="primary"
            onClick={() => location && accept(location)}
            testId={`${testId}ApplyButton`}
          >
            {formatMessage(messages.apply)}
          </Button>
          <Button variant="secondary" onClick={decline} testId={`${testId}DeclineButton`}>
            {formatMessage(messages.decline)}
          </Button>
          <Text variant="tertiaryBody2" color="secondary" align="center">
            {formatMessage(messages.disclaimer)}
          </Text>
        </Box>
      </DialogContent>
    </Dialog>
  );
}
