import { useEffect } from 'react';
import { network } from '@/platform/network/network';
import { useEnvironment } from '@/state/environment';
import { refreshExperimentUser } from '@/state/refreshExperimentUser';
import { useAuthUserId } from '@/state/session/session';
import { enableDevSettingsFab } from '@/state/slices/devSettings';
import { selectNoConnection } from '@/state/slices/network';
import { useAppDispatch, useAppSelector } from '@/state/store';

/** What developers have chosen earlier and still holds. */
export function useDevSettings() {
  const dispatch = useAppDispatch();
  const userId = useAuthUserId();
  const environment = useEnvironment();
  const hasNoConnection = useAppSelector(selectNoConnection);

  // The floating button is shown again at each start, as nothing else opens the sheet.
  useEffect(() => {
    dispatch(enableDevSettingsFab());
  }, [dispatch]);

  // Experiment groups are those of a person on one of the servers.
  useEffect(() => {
    refreshExperimentUser().catch(() => undefined);
  }, [userId, environment]);

  useEffect(() => network.pretendOffline(hasNoConnection), [hasNoConnection]);
}
