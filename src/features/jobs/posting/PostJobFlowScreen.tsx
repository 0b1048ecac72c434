import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { LDNavigation } from '@/navigation/LDNavigation';
import { navigationRef } from '@/navigation/navigationRef';
import { JobPostingRoute, type JobPostingScreen } from '@/navigation/routes/jobs';
import { useRouteParams } from '@/navigation/useRouteParams';

/** Where people go on with their post who had to sign in first. It leaves no trace. */
export function PostJobFlowScreen() {
  const { redirectScreen: screen = JobPostingRoute.PostJobValueProps } = useRouteParams<{
    redirectScreen: JobPostingScreen;
  }>();
  // The effect must keep its identity, or it would run at every render.
  const goOn = useCallback(
    () =>
      LDNavigation.performWhenAvailable(() => {
        navigationRef.goBack();
        navigationRef.navigate(JobPostingRoute.JobPostingStack, { screen });
      }),
    [screen],
  );
  useFocusEffect(goOn);
  return null;
}
