import { useIntl } from 'react-intl';
import { Screen } from '@/frame/Screen';
import { useScreenEvents } from '@/frame/useScreenEvents';
import { Button } from '@/kit/core/Button';
import { CloseButton } from '@/kit/core/screen/CloseButton';
import { ScreenContent } from '@/kit/core/screen/ScreenContent';
import { ScreenFooter } from '@/kit/core/screen/ScreenFooter';
import { ScreenHeader } from '@/kit/core/screen/ScreenHeader';
import { useTheme } from '@/kit/core/theme/useTheme';
import { PostAJobIncentives } from '@/kit/features/jobs/PostAJobIncentives';
import { JobPostingRoute } from '@/navigation/routes/jobs';
import { useStackNavigation } from '@/navigation/useStackNavigation';
import { useJobPostingNavigation } from './useJobPostingNavigation';
import { PostJobValuePropsMessages as messages } from './valueProps.messages';

const TEST_ID = 'PostJobValueProps';

/** Why a job should be posted here. */
export function PostJobValuePropsScreen() {
  const { formatMessage } = useIntl();
  const { spacing } = useTheme();
  const { goBack } = useStackNavigation();
  const { navigateToPostJobOverview } = useJobPostingNavigation();
  useScreenEvents(JobPostingRoute.PostJobValueProps);
  return (
    <Screen name={JobPostingRoute.PostJobValueProps} testId={TEST_ID}>
      <ScreenHeader
        gutter
        variant="secondary"
        rightAction={<CloseButton onClick={goBack} testId={`${TEST_ID}.cancelButton`} />}
      />
      <ScreenContent
        gutter
        scrollable
        ScrollViewProps={{ contentContainerStyle: { paddingVertical: spacing(2) } }}
      >
        <PostAJobIncentives />
      </ScreenContent>
      <ScreenFooter gutter>
        <Button
          variant="primary"
          size="large"
          onClick={navigateToPostJobOverview}
          testId={`${TEST_ID}.nextButton`}
        >
          {formatMessage(messages.nextButton)}
        </Button>
      </ScreenFooter>
    </Screen>
  );
}
