import { LDNavigation } from '@/navigation/LDNavigation';
import { navigationRef } from '@/navigation/navigationRef';
import { JobPostingRoute, type JobPostingScreen } from '@/navigation/routes/jobs';
import { useOnFocus } from '@/navigation/useOnFocus';
import { useRouteParams } from '@/navigation/useRouteParams';

/** Screen from which people go on with their job post after signing in. It leaves no trace. */
export function PostJobFlowScreen() {
  const { redirectScreen: screen = JobPostingRoute.PostJobValueProps } = useRouteParams<{
    redirectScreen: JobPostingScreen;
  }>();
  useOnFocus(() =>
    LDNavigation.performWhenAvailable(() => {
      // Going back and opening are two moves, or a browser would keep the sign-in among the flow's steps.
      LDNavigation.goBack();
      LDNavigation.performWhenAvailable(() =>
        navigationRef.navigate(JobPostingRoute.JobPostingStack, { screen }),
      );
    }),
  );
  return null;
}
