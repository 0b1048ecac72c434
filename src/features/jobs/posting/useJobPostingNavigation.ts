import { useIntl } from 'react-intl';
import { useSettingsWebViewLinks } from '@/domain/session/useSettingsWebViewLinks';
import { useInAppBrowser } from '@/kit/core/useInAppBrowser';
import { LDNavigation } from '@/navigation/LDNavigation';
import { CoreRoute } from '@/navigation/routes/core';
import { JobPostingRoute, type JobPostingScreen } from '@/navigation/routes/jobs';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import { useStackNavigation } from '@/navigation/useStackNavigation';
import { LDRunner } from '@/state/runner/LDRunner';
import { useIsLoggedIn } from '@/state/session/session';
import { SHOW_MY_JOBS_DIALOG_RUNNER_KEY } from '@/state/storage/storageKeys';
import { myJobsDialogMessages as messages } from './myJobsDialog.messages';

/** The moves into the flow that posts a job, and within it. Who has to sign in first finds the screen afterwards. */
export function useJobPostingNavigation() {
  const { formatMessage } = useIntl();
  const { navigate, reset, getState } = useStackNavigation();
  const isLoggedIn = useIsLoggedIn();
  const { showInBrowser } = useInAppBrowser();
  const { MyJobs, PostAJob } = useSettingsWebViewLinks();

  const open = (screen: JobPostingScreen) => navigate(JobPostingRoute.JobPostingStack, { screen });
  const openSignedIn = (screen: JobPostingScreen) => () => {
    if (isLoggedIn) open(screen);
    else LDNavigation.navigateToRoute(LDNavigableRoute.PostJobFlowScreen, { redirectScreen: screen });
  };

  const askAboutWebsite = () =>
    LDNavigation.navigateToRoute(LDNavigableRoute.AffirmRejectDialog, {
      title: formatMessage(messages.title),
      body: formatMessage(messages.body),
      affirmText: formatMessage(messages.continue),
      rejectText: formatMessage(messages.cancel),
      onAffirm: () => showInBrowser(MyJobs),
    });

  return {
    navigateToPostJobOverview: openSignedIn(JobPostingRoute.PostJobOverview),
    navigateToPostJobValueProps: () => open(JobPostingRoute.PostJobValueProps),
    /** Takes the place of the whole flow: nobody may come back to the purchase. */
    navigateToPostJobSuccess: () =>
      // A browser takes the steps out of its history only if the stack stays the same one.
      reset({ ...getState(), index: 0, routes: [{ name: JobPostingRoute.PostJobSuccess, key: 'success' }] }),
    leaveFlow: () => navigate(CoreRoute.RootBottomTab),
    navigateToPostJobPurchase: openSignedIn(JobPostingRoute.PostJobPurchase),
    /** Says once that the jobs are managed on the website. */
    navigateToMyJobs: async () => {
      const hasAsked = await LDRunner(SHOW_MY_JOBS_DIALOG_RUNNER_KEY)
        .runOnce(askAboutWebsite)
        .catch(() => false);
      if (!hasAsked) await showInBrowser(MyJobs);
    },
    navigateToPostAJob: () => showInBrowser(PostAJob),
  };
}
