import { useIntl } from 'react-intl';
import { usePresentError } from '@/frame/usePresentError';
import { useProcessJobPostSectionMutation } from '@/graphql/generated/jobs';
import { LDErrorIcon } from '@/kit/native/icons/LDErrorIcon';
import { LDNavigation } from '@/navigation/LDNavigation';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import { useOpenOnTop } from '@/navigation/useOpenOnTop';
import type { JobPost } from '../JobPost';
import { useProvidePostJobContext } from '../PostJobProvider';
import { useJobPostingNavigation } from '../useJobPostingNavigation';
import { usePostJobAnalytics } from '../usePostJobAnalytics';
import { postJobOverviewMessages as messages } from './overview.messages';
import { transformDetailsSection, transformOverviewSection } from './transformJobPost';
import type { useCompanyLogo } from './useCompanyLogo';

/** Has the marketplace look through a job, and leads on to its price. */
export function useSubmitJobPost({ waitForLogo }: Pick<ReturnType<typeof useCompanyLogo>, 'waitForLogo'>) {
  const { formatMessage } = useIntl();
  const { saveJobPost } = useProvidePostJobContext();
  const { navigateToPostJobPurchase } = useJobPostingNavigation();
  const { trackJobPostingNextButtonPressed } = usePostJobAnalytics();
  const openOnTop = useOpenOnTop();
  const presentError = usePresentError();
  const [process] = useProcessJobPostSectionMutation();

  const showErrors = (lines: readonly string[]) =>
    LDNavigation.navigateToRoute(LDNavigableRoute.AffirmRejectDialog, {
      title: formatMessage(messages.errorsFoundTitle),
      body: lines.join('\n'),
      affirmText: formatMessage(messages.ok),
      icon: LDErrorIcon,
    });

  return async function submit(values: JobPost) {
    trackJobPostingNextButtonPressed();
    const { hasFailed, logo } = await waitForLogo();
    if (hasFailed) return;
    const jobPost = logo ? { ...values, image: logo } : values;
    const formValues = {
      overviewSection: transformOverviewSection(jobPost),
      detailsSection: transformDetailsSection(jobPost),
    };
    try {
      const { id: jobId, analyticsId } = jobPost;
      const { data } = await process({ variables: { input: { jobId, analyticsId, formValues } } });
      const { errorsOverviewSection, errorsDetailsSection } = data.processJobPostSection;
      const errors = [...(errorsOverviewSection ?? []), ...(errorsDetailsSection ?? [])];
      if (errors.length > 0) {
        openOnTop(() => showErrors(errors.map(({ fieldName, message }) => `${fieldName}: ${message}`)));
        return;
      }
      saveJobPost(jobPost);
      openOnTop(navigateToPostJobPurchase);
    } catch (error) {
      presentError({ error });
    }
  };
}
