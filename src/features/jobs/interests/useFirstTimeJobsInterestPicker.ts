import { useIsLoggedIn } from '@/state/session/session';
import { JOBS_INTEREST_PICKER_ELIGIBILITY_KEY } from '@/state/storage/storageKeys';
import { useFTUEStorage } from '@/state/useFTUEStorage';

/** Whether somebody is still to be asked which jobs interest them. Without an account nobody could remember it. */
export function useFirstTimeJobsInterestPicker() {
  const isLoggedIn = useIsLoggedIn();
  const { shouldShowFTUE, onFTUEShown } = useFTUEStorage(JOBS_INTEREST_PICKER_ELIGIBILITY_KEY);
  return {
    showInterestPicker: () => isLoggedIn && shouldShowFTUE,
    disableInterestPicker: onFTUEShown,
  };
}
