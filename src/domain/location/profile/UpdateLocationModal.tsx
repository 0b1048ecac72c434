import type { Ref } from 'react';
import type { ViewInstance } from 'react-native';
import { useCurrentUser } from '@/domain/session/useCurrentUser';
import { UserSellerType } from '@/graphql/generated/schema';
import type { LocationDetails } from '../LocationDetails';
import { useAddProfileLocation } from './AddProfileLocationProvider';
import { getOwnProfileRow } from './getOwnProfileRow';
import { UpdateLocationDialog } from './UpdateLocationDialog';
import { useChangeProfileLocation } from './useChangeProfileLocation';
import { useProfileAlertToast } from './useProfileAlertToast';

export interface UpdateLocationModalProps {
  open: boolean;
  onClose: () => void;
  /** The place where the user searches now. */
  location?: LocationDetails;
  testId?: string;
  ref?: Ref<ViewInstance>;
}

/** Move dialog for people who search in another state: asks whether their profile moves along. */
export function UpdateLocationModal({
  open,
  onClose,
  location,
  testId = 'UpdateLocationModal',
  ref,
}: UpdateLocationModalProps) {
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
      // Failed moves aren't remembered: people may be asked again.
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
    <UpdateLocationDialog
      ref={ref}
      open={open && Boolean(profilePlace && location?.locationName)}
      onClose={decline}
      onSubmit={() => location && accept(location)}
      newLocation={location?.locationName ?? ''}
      previewDetails={{
        ...getOwnProfileRow(user),
        variant: UserSellerType.Consumer,
        location: profilePlace,
      }}
      testId={testId}
    />
  );
}
