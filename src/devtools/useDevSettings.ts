import { useEffect } from 'react';
import { network } from '@/platform/network';
import { enableDevSettingsFab } from '@/state/slices/devSettings';
import { selectNoConnection } from '@/state/slices/network';
import { useAppDispatch, useAppSelector } from '@/state/store';

/** What developers have chosen earlier and still holds. */
export function useDevSettings() {
  const dispatch = useAppDispatch();
  const hasNoConnection = useAppSelector(selectNoConnection);

  // Only the sheet shows the button again, and only the button opens the sheet: hidden, it is back at the next start.
  useEffect(() => {
    dispatch(enableDevSettingsFab());
  }, [dispatch]);

  useEffect(() => network.pretendOffline(hasNoConnection), [hasNoConnection]);
}
