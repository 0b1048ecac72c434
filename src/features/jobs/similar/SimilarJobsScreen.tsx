import { useState } from 'react';
import { useIntl } from 'react-intl';
import { FeedContentContainer } from '@/domain/feed/FeedContentContainer';
import { FeedProvider } from '@/domain/feed/FeedProvider';
import { LegacyFeedGrid } from '@/domain/feed/LegacyFeedGrid';
import type { FeedTile } from '@/domain/feed/tiles';
import { Screen } from '@/frame/Screen';
import { useScreenEvents } from '@/frame/useScreenEvents';
import { CloseOutlined } from '@/kit/core/icons/CloseOutlined';
import { ActionIcon } from '@/kit/core/screen/ActionIcon';
import { ScreenHeader } from '@/kit/core/screen/ScreenHeader';
import { ScrollAwayContainer } from '@/kit/core/screen/ScrollAwayContainer';
import { ScrollAwayElement } from '@/kit/core/screen/ScrollAwayElement';
import { ScrollAwayProvider } from '@/kit/core/screen/ScrollAwayProvider';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { LDNavigation } from '@/navigation/LDNavigation';
import { JobsRoute, type SimilarJobsParams } from '@/navigation/routes/jobs';
import { useScreenParams } from '@/navigation/useScreenParams';
import { randomUUID } from '@/platform/device/random';
import { SimilarJobsGraphic } from './SimilarJobsGraphic';
import { SimilarJobsNoJob } from './SimilarJobsNoJob';
import { similarJobsMessages as messages } from './similarJobs.messages';

const TEST_ID = 'SimilarJobsScreen';
const HEADER_HEIGHT = 160;

const close = () => LDNavigation.goBack();

/** Invites people who have just applied to a job to apply to others like it. */
export function SimilarJobsScreen() {
  useScreenEvents(JobsRoute.SimilarJobs);
  const params = useScreenParams(JobsRoute.SimilarJobs, 'jobId', 'jobTitle');
  return params ? <SimilarJobs {...params} /> : null;
}

function SimilarJobs({ jobId, jobTitle, discipline, vertical }: SimilarJobsParams) {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const [userSearchId] = useState(randomUUID);
  const feedParams = {
    QUERY_SOURCE: 'SIMILAR_JOBS',
    userSearchId,
    q: jobTitle,
    JOB_DISCIPLINE: discipline,
    vertical,
  };
  const removeJobFromFeed = (tiles: readonly FeedTile[]) =>
    tiles.filter((tile) => !('job' in tile) || tile.job?.jobId !== jobId);

  return (
    <ScrollAwayProvider estimatedHeaderHeight={HEADER_HEIGHT}>
      <Screen name={JobsRoute.SimilarJobs} testId={TEST_ID}>
        <FeedProvider params={feedParams} feedTilesModifier={removeJobFromFeed}>
          <FeedContentContainer>
            <ScrollAwayContainer cx={styles.header}>
              <ScrollAwayElement>
                <ScreenHeader
                  gutter
                  align="center"
                  title={<SimilarJobsGraphic fontSize="large" />}
                  rightAction={
                    <ActionIcon
                      align="right"
                      aria-label={formatMessage(messages.closeButton)}
                      onClick={close}
                      testId={`${TEST_ID}.closeButton`}
                    >
                      <CloseOutlined />
                    </ActionIcon>
                  }
                />
                <Text variant="h4" component="h1" align="center">
                  {formatMessage(messages.title)}
                </Text>
                <Text align="center" cx={styles.subtitle}>
                  {formatMessage(messages.subtitle)}
                </Text>
              </ScrollAwayElement>
            </ScrollAwayContainer>
            <LegacyFeedGrid
              emptyStateOverrideComponent={<SimilarJobsNoJob onClickClose={close} />}
              testId={`${TEST_ID}.FeedGrid`}
            />
          </FeedContentContainer>
        </FeedProvider>
      </Screen>
    </ScrollAwayProvider>
  );
}

const useStyles = makeStyles(({ palette, spacing }) => ({
  header: { backgroundColor: palette.background.default },
  subtitle: { padding: spacing(1, 2, 2) },
}));
