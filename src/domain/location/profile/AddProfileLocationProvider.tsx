import { createContext, type PropsWithChildren, type RefObject, useContext, useRef } from 'react';
import {
  ProfileBottomSheetError,
  ProfileBottomSheetOrigin,
  useAddProfileLocationAnalytics,
} from '@/analytics/account/useAddProfileLocationAnalytics';
import { useManuallyLogExposureEffect, useStatsigClient } from '@/config/experiments/useExperiment';
import { useCurrentUser } from '@/domain/session/useCurrentUser';
import { useAuthUserLoggedInEffect } from '@/state/session/sessionChanges';
import { hasIntervalPassed, startInterval, TimeFrames } from '@/state/storage/intervals';
import { PROFILE_LOCATION_AFTER_FILTER } from '@/state/storage/storageKeys';
import { useSearchLocation } from '@/state/useSearchLocation';
import type { LocationDetails } from '../LocationDetails';
import { stateIn } from './stateIn';

interface AddProfileLocationContextValue {
  isLoading: boolean;
  /** Value proposition: what a place on the profile is good for; can be empty. */
  valueProp: string;
  /** Bottom sheet: whether to ask now for the profile's missing place. Says yes once while the app runs. */
  shouldShowProfileBottomSheet: () => boolean;
  /**
   * Move dialog: whether to ask now if the profile moves along to a place, by default that of the search. Rejects when
   * the store can't be read.
   */
  shouldShowModalAfterProfileTimePeriod: (place?: LocationDetails) => Promise<boolean>;
  /** Remembers that people were asked, which leaves them in peace for half a year. */
  setStoreModalAsSeen: () => Promise<void>;
  didUserPassThroughAuth: RefObject<boolean>;
}

const AddProfileLocationContext = createContext<AddProfileLocationContextValue>({
  isLoading: false,
  valueProp: '',
  shouldShowProfileBottomSheet: () => false,
  shouldShowModalAfterProfileTimePeriod: async () => false,
  setStoreModalAsSeen: async () => {},
  didUserPassThroughAuth: { current: false },
});

export const useAddProfileLocation = () => useContext(AddProfileLocationContext);

/** Decides when people are asked whether their profile shows the place where they search. */
export function AddProfileLocationProvider({ children }: PropsWithChildren) {
  const { client } = useStatsigClient();
  const { user, loading } = useCurrentUser();
  const [searchLocation] = useSearchLocation();
  const { trackLocationBottomSheetShow, trackBottomSheetLoadError } = useAddProfileLocationAnalytics();
  const mayOfferSheet = useRef(true);
  const isReported = useRef(false);
  const didUserPassThroughAuth = useRef(false);
  useAuthUserLoggedInEffect(() => {
    didUserPassThroughAuth.current = true;
  });

  const isLoading = client.loadingStatus === 'Loading' || loading;
  const profilePlace = user?.profile?.location?.publicName;
  const isElsewhere = (place: LocationDetails | undefined) =>
    stateIn(place?.locationName) !== stateIn(profilePlace);
  const isEligible = user !== undefined && (!profilePlace || isElsewhere(searchLocation));
  const { config } = useManuallyLogExposureEffect(!isLoading && isEligible, 'core_location_update');

  function reportSheet() {
    if (isReported.current) return;
    isReported.current = true;
    const { AppLaunch, AuthFlow } = ProfileBottomSheetOrigin;
    if (searchLocation) trackLocationBottomSheetShow(didUserPassThroughAuth.current ? AuthFlow : AppLaunch);
    else trackBottomSheetLoadError(ProfileBottomSheetError.NoLocationFound);
  }

  const value: AddProfileLocationContextValue = {
    isLoading,
    valueProp: config.get('valueProp'),
    didUserPassThroughAuth,
    setStoreModalAsSeen: () => startInterval(PROFILE_LOCATION_AFTER_FILTER),

    shouldShowProfileBottomSheet() {
      if (!mayOfferSheet.current || !user || profilePlace) return false;
      reportSheet();
      const isShown = searchLocation !== undefined && config.get('showBottomSheetProfileLocation');
      mayOfferSheet.current = !isShown;
      return isShown;
    },

    async shouldShowModalAfterProfileTimePeriod(place = searchLocation) {
      if (!user || !profilePlace || !isElsewhere(place)) return false;
      const halfYear = { interval: 6, timeFrame: TimeFrames.Month };
      const isDue = await hasIntervalPassed({ key: PROFILE_LOCATION_AFTER_FILTER, ...halfYear });
      return isDue && config.get('showModalProfileLocation');
    },
  };
  return <AddProfileLocationContext value={value}>{children}</AddProfileLocationContext>;
}
