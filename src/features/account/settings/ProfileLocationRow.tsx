import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { AccountScreenNames, AccountSettingsScreenElement } from '@/analytics/account/accountNames';
import { LDAccountAnalyticsController } from '@/analytics/account/LDAccountAnalyticsController';
import {
  PendingVerifications,
  useAccountPendingVerifications,
} from '@/domain/account/useAccountPendingVerifications';
import type { LocationPickerProps } from '@/domain/location/picker/LocationPickerModalContent';
import { LocationPickerType } from '@/domain/location/picker/LocationPickerType';
import { useChangeProfileLocation } from '@/domain/location/profile/useChangeProfileLocation';
import { usePresentError } from '@/frame/usePresentError';
import { AccountSettingsItem } from '@/kit/features/account/AccountSettingsItem';
import { LDCommonNavs } from '@/navigation/LDCommonNavs';
import { LDRunner } from '@/state/runner/LDRunner';
import { useGetProfileLocationRowLabels } from './useGetProfileLocationRowLabels';
import { useVerifyProfileLocation } from './useVerifyProfileLocation';

const TEST_ID = 'settings-screen.location';

/** Where others see the user to be. A press verifies the place while that is open, and changes it otherwise. */
export function ProfileLocationRow({ label: knownPlace }: { label?: string | null }) {
  const { pendingVerifications } = useAccountPendingVerifications();
  // Asked for once: who has just verified or changed the place isn't asked again at once.
  const [isPending, setIsPending] = useState(pendingVerifications.location);
  const [flash, setFlash] = useState(false);
  const [pickedPlace, setPickedPlace] = useState<string>();
  const latestPick = useRef<object>(undefined);
  const { label, actionLabel } = useGetProfileLocationRowLabels({
    label: pickedPlace || knownPlace,
    pendingVerification: isPending,
  });
  const changeProfileLocation = useChangeProfileLocation();
  const presentError = usePresentError();
  const verify = useVerifyProfileLocation(() => {
    setIsPending(false);
    setFlash(false);
  });

  const pointOut = useEffectEvent(() => {
    if (!isPending) return;
    LDRunner(PendingVerifications.LOCATION)
      .runOnce(() => setFlash(true))
      .catch(() => undefined);
  });
  useEffect(() => pointOut(), []);

  function openPicker() {
    LDAccountAnalyticsController.trackMyAccountSettingsUIEventClick(AccountSettingsScreenElement.Location);
    const picker: LocationPickerProps = {
      testID: TEST_ID,
      screenName: AccountScreenNames.MyAccountSettings_Location,
      pickerType: LocationPickerType.User,
      // The location picker closes while the place is being saved.
      resultCallback: (place) => {
        latestPick.current = place;
        changeProfileLocation(place)
          .then(() => {
            if (latestPick.current === place) setPickedPlace(place.locationName);
          })
          .catch((error) => presentError({ error }));
      },
    };
    LDCommonNavs.presentLocationPicker(picker);
  }

  return (
    <AccountSettingsItem
      divider
      label={label}
      action={actionLabel}
      attention={{ dot: isPending, flash }}
      onClick={() => (isPending ? verify() : openPicker())}
      testId={TEST_ID}
    />
  );
}
