import { useEffect } from 'react';
import { setGroups } from '@/config/experiments/experimentClient';
import { logError } from '@/platform/debugLog';
import { refreshExperimentUser } from '@/state/refreshExperimentUser';
import { useAuthUserId } from '@/state/session/session';

/** Asks the experiment service for the groups of whoever uses the app. */
export function AskForGroups() {
  const userId = useAuthUserId();

  useEffect(() => {
    refreshExperimentUser().catch((error) => {
      logError(error, 'Experiment groups');
      setGroups(undefined);
    });
  }, [userId]);
  return null;
}
