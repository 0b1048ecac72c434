import { useEffect, useState } from 'react';
import {
  LDCarBuyerProfileController as controller,
  SharingCBPState as State,
} from '@/domain/car-buyer-profile/LDCarBuyerProfileController';

/** Profile sharing that was switched off stays off for two weeks after the last look at the profile. */
async function readIsShared(): Promise<boolean> {
  const storage = controller.getSharingEnabledStorage();
  if (await controller.getSeenMoreThanTwoWeeksAgo()) await storage.setItem(State.ENABLED);
  return (await storage.getItem()) === State.ENABLED;
}

/** Whether dealers get the buyer's profile. The phone remembers the choice. */
export function useProfileSharing() {
  const [isShared, setShared] = useState(true);
  useEffect(() => {
    readIsShared().then(setShared, () => undefined);
  }, []);

  function change(next: boolean) {
    setShared(next);
    controller
      .getSharingEnabledStorage()
      .setItem(next ? State.ENABLED : State.DISABLED)
      .catch(() => undefined);
  }

  return [isShared, change] as const;
}
