import { useIntl } from 'react-intl';
import { useLogOnce } from '@/analytics/useLogOnce';
import { useJobsInterestPickerExperiment } from '@/config/experiments/jobs';
import { useRefetchAllFeeds } from '@/domain/feed/useRefetchAllFeeds';
import { Screen } from '@/frame/Screen';
import { Box } from '@/kit/core/Box';
import { Button } from '@/kit/core/Button';
import { useSingleAction } from '@/kit/core/hooks/useSingleAction';
import { SelectablePill } from '@/kit/core/SelectablePill';
import { ScreenContent } from '@/kit/core/screen/ScreenContent';
import { ScreenFooter } from '@/kit/core/screen/ScreenFooter';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { LDCommonNavs } from '@/navigation/LDCommonNavs';
import { JobsRoute } from '@/navigation/routes/jobs';
import { useCloseScreen } from '@/navigation/useCloseScreen';
import { interestsSubtitleMessage, interestsMessages as messages } from './interests.messages';
import { JobsInterestsGraphic } from './JobsInterestsGraphic';
import { useFirstTimeJobsInterestPicker } from './useFirstTimeJobsInterestPicker';
import { useInterestPickerAnalytics } from './useInterestPickerAnalytics';
import { useJobsInterestPickerSelection } from './useJobsInterestPickerSelection';

const TEST_ID = 'JobsInterestPickerScreen';

/** Asks for a few kinds of work, which then come first in the feed of jobs. */
export function JobInterestPickerScreen() {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const { interestPickerCategories } = useJobsInterestPickerExperiment();
  const selection = useJobsInterestPickerSelection();
  const { selectedInterests, hasReachedLimit, maximumNumberOfSelections, loading } = selection;
  const { disableInterestPicker } = useFirstTimeJobsInterestPicker();
  const { refetchAllFeeds } = useRefetchAllFeeds();
  const closeScreen = useCloseScreen();
  const analytics = useInterestPickerAnalytics();
  useLogOnce(analytics.trackInterestPickerImpression);
  const hasSelection = selectedInterests.length > 0;

  // Nobody is kept here by a failure: they read of it on the screen below.
  const closeAndTell = (error: unknown) => closeScreen(() => LDCommonNavs.presentError({ error }));

  const { run: apply } = useSingleAction(async () => {
    analytics.trackInterestPickerSelectionsSubmit(selectedInterests.map(({ displayValue }) => displayValue));
    try {
      await selection.submitSelections();
    } catch (error) {
      return closeAndTell(error);
    }
    disableInterestPicker();
    refetchAllFeeds().catch(() => undefined);
    closeScreen();
  });

  const { run: skip } = useSingleAction(async () => {
    analytics.trackInterestPickerSkipClick();
    await selection.submitSelections(true).then(() => closeScreen(), closeAndTell);
  });

  return (
    <Screen name={JobsRoute.JobInterestPicker}>
      <ScreenContent
        gutter
        scrollable
        ScrollViewProps={{ contentContainerStyle: styles.content }}
        testId={TEST_ID}
      >
        <JobsInterestsGraphic cx={styles.graphic} />
        <Text variant="h3" component="h1" align="center">
          {formatMessage(messages.title)}
        </Text>
        <Text align="center">{formatMessage(interestsSubtitleMessage, { maximumNumberOfSelections })}</Text>
        <Box cx={styles.pills}>
          {interestPickerCategories.map((interest) => (
            <SelectablePill
              key={interest.value}
              label={interest.displayValue}
              selected={selection.isSelected(interest)}
              shakeOnClick={hasReachedLimit && !selection.isSelected(interest)}
              onClick={() => selection.toggleInterest(interest)}
              testId={`${TEST_ID}.InterestPill.${interest.value}`}
            />
          ))}
        </Box>
      </ScreenContent>
      <ScreenFooter gutter topBorder cx={styles.footer}>
        <Button
          variant="primary"
          size="large"
          disabled={!hasSelection}
          loading={loading && hasSelection}
          onClick={() => apply()}
        >
          {formatMessage(messages.apply)}
        </Button>
        <Button variant="flat" disabled={loading} onClick={() => skip()} testId={`${TEST_ID}.SkipButton`}>
          {formatMessage(messages.skip)}
        </Button>
      </ScreenFooter>
    </Screen>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  content: { flexGrow: 1, alignItems: 'center', gap: spacing(2), paddingVertical: spacing(4) },
  graphic: { width: 72, height: 72 },
  pills: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: spacing(1) },
  footer: { gap: spacing(1) },
}));
