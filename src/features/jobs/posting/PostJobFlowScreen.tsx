import { LDNavigation } from '@/navigation/LDNavigation';
import { navigationRef } from '@/navigation/navigationRef';
import { JobPostingRoute, type JobPostingScreen } from '@/navigation/routes/jobs';
import { useOnFocus } from '@/navigation/useOnFocus';
import { useRouteParams } from '@/navigation/useRouteParams';

/** Where people go on with their post who had to sign in first. It leaves no trace. */
export function PostJobFlowScreen() {
  const { redirectScreen: screen = JobPostingRoute.PostJobValueProps } = useRouteParams<{
    redirectScreen: JobPostingScreen;
  }>();
  useOnFocus(() =>
    LDNavigation.performWhenAvailable(() => {
      // Each is a move of its own, or a browser would keep the sign-in between the steps of the flow.
      LDNavigation.goBack();
      LDNavigation.performWhenAvailable(() =>
        navigationRef.navigate(JobPostingRoute.JobPostingStack, { screen }),
      );
    }),
  );
  return null;
}
