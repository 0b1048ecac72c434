import { LDStorageController } from '@/state/storage/LDStorageController';
import {
  CAR_BUYER_PROFILE_SHARING_ENABLED,
  DATE_LAST_SEEN_CAR_BUYER_MODAL,
} from '@/state/storage/storageKeys';

export enum SharingCBPState {
  ENABLED = 'enabled',
  DISABLED = 'disabled',
}

export const TWO_WEEKS_IN_MILLISECONDS = 1_209_600_000;

const sharing = LDStorageController<SharingCBPState>(
  CAR_BUYER_PROFILE_SHARING_ENABLED,
  SharingCBPState.ENABLED,
);

/** When the profile was last seen, in milliseconds; 0 is never. */
const lastSeen = LDStorageController<number>(DATE_LAST_SEEN_CAR_BUYER_MODAL, 0);

/** What the phone keeps about the profile that buyers of cars share with dealers. */
export const LDCarBuyerProfileController = {
  getSharingEnabledStorage: () => sharing,
  getUserLastSeenModalStorage: () => lastSeen,
  /** False for people who have never seen the profile's screen. */
  async getSeenMoreThanTwoWeeksAgo(): Promise<boolean> {
    const now = Date.now();
    return now - ((await lastSeen.getItem()) || now) > TWO_WEEKS_IN_MILLISECONDS;
  },
};
