import { useIntl } from 'react-intl';
import { useSettingsWebViewLinks } from '@/domain/session/useSettingsWebViewLinks';
import { Screen } from '@/frame/Screen';
import { useScreenEvents } from '@/frame/useScreenEvents';
import { Button } from '@/kit/core/Button';
import { JobEmptyState } from '@/kit/core/icons/JobEmptyState';
import { Link } from '@/kit/core/Link';
import { CloseButton } from '@/kit/core/screen/CloseButton';
import { ScreenContent } from '@/kit/core/screen/ScreenContent';
import { ScreenFooter } from '@/kit/core/screen/ScreenFooter';
import { ScreenHeader } from '@/kit/core/screen/ScreenHeader';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { useInAppBrowser } from '@/kit/core/useInAppBrowser';
import { JobPostingRoute } from '@/navigation/routes/jobs';
import { postJobSuccessMessages as messages, successContentMessage } from './success.messages';
import { useJobPostingNavigation } from './useJobPostingNavigation';

const TEST_ID = 'PostJobSuccess';

/** Thanks for a posted job. Nothing of the flow lies below: a job is bought once. */
export function PostJobSuccessScreen() {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const { MyJobs } = useSettingsWebViewLinks();
  const { showInBrowser } = useInAppBrowser();
  const { leaveFlow, navigateToPostAJob } = useJobPostingNavigation();
  useScreenEvents(JobPostingRoute.PostJobSuccess);
  return (
    <Screen name={JobPostingRoute.PostJobSuccess}>
      <ScreenHeader
        gutter
        variant="secondary"
        rightAction={<CloseButton onClick={leaveFlow} testId={`${TEST_ID}.cancelButton`} />}
      />
      <ScreenContent gutter scrollable ScrollViewProps={{ contentContainerStyle: styles.content }}>
        <Text variant="h3" component="h1" align="center">
          {formatMessage(messages.title)}
        </Text>
        <Text align="center">
          {formatMessage(successContentMessage, {
            linkContact: (parts) => (
              <Link key="contact" variant="inherit" color="inherit" onClick={navigateToPostAJob}>
                {parts}
              </Link>
            ),
          })}
        </Text>
        <JobEmptyState cx={styles.illustration} />
      </ScreenContent>
      <ScreenFooter gutter>
        <Button
          variant="primary"
          size="large"
          onClick={() => showInBrowser(MyJobs)}
          testId={`${TEST_ID}.seeMyJobsButton`}
        >
          {formatMessage(messages.seeMyJobsButton)}
        </Button>
      </ScreenFooter>
    </Screen>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  content: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: spacing(3) },
  illustration: { width: spacing(26), height: spacing(26) },
}));
