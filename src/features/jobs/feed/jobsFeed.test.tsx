import { fireEvent, screen, userEvent } from '@testing-library/react-native';
import { logEvent } from '@/analytics/logEvent';
import type { Known } from '@/data/testing/fakeServer';
import { openScreen, routerIsFree, server } from '@/domain/testing/openScreen';
import { GetModularFeedDocument } from '@/graphql/generated/feed';
import type { JobTileFragment } from '@/graphql/generated/job-tile';
import { GetMyJobsDocument } from '@/graphql/generated/jobs';
import { ScrollAwayProvider } from '@/kit/core/screen/ScrollAwayProvider';
import { navigationRef } from '@/navigation/navigationRef';
import { JobPostingRoute, JobsRoute } from '@/navigation/routes/jobs';
import { removeItem } from '@/state/storage/jsonStorage';
import { CLOSED_MICRO_PROFILES_STORAGE_KEY } from '@/state/storage/storageKeys';
import { EmbeddedJobsFeedScreen } from './EmbeddedJobsFeedScreen';

jest.mock('@/analytics/logEvent', () => ({ logEvent: jest.fn(), logSampledEvent: jest.fn() }));

const navigate: jest.SpyInstance = jest.spyOn(navigationRef, 'navigate').mockReturnValue();

const tile = (jobId: string, title: string, more: Known<NonNullable<JobTileFragment['job']>> = {}) => ({
  __typename: 'ModularFeedTileJob' as const,
  tileId: `job-${jobId}`,
  tileType: 'JOB' as const,
  job: { jobId, title, companyName: 'Prairie Table', ...more },
});

const Screen = () => (
  <ScrollAwayProvider>
    <EmbeddedJobsFeedScreen />
  </ScrollAwayProvider>
);

async function open(user?: object) {
  const jobs = ['Cook', 'Server', 'Baker', 'Driver', 'Nurse', 'Welder'];
  server.answer(GetModularFeedDocument, {
    modularFeed: {
      looseTiles: [
        ...jobs.map((title, index) =>
          // The first says all that a job can, the others next to nothing.
          tile(
            String(index),
            title,
            index === 0
              ? {
                  wageDisplayValue: '$17 an hour',
                  pills: [{ text: 'Urgent', type: 'ATTENTION' }, { text: 'No' }],
                }
              : { image: null, address: null, pills: null },
          ),
        ),
        { __typename: 'ModularFeedTileBanner', tileId: 'far', tileType: 'BANNER', title: 'Further away' },
      ],
      analyticsData: { searchSessionId: 'session' },
    },
  });
  await openScreen(Screen, {
    user,
    leadsTo: [JobsRoute.JobDetails, JobsRoute.JobInterestPicker, JobPostingRoute.JobPostingStack],
  });
  return screen.findByText('Cook');
}

beforeEach(async () => {
  jest.clearAllMocks();
  await removeItem(CLOSED_MICRO_PROFILES_STORAGE_KEY);
});

it('shows jobs with one label each, and hands what it knows to the page of a pressed one', async () => {
  const cook = await open();
  expect(server.sent('GetModularFeed')[0]?.variables.input).toMatchObject({
    searchParams: expect.arrayContaining([{ key: 'QUERY_SOURCE', value: 'jobs' }]),
  });
  expect(screen.getByText('Urgent')).toBeOnTheScreen();
  expect(screen.queryByText('No')).not.toBeOnTheScreen();
  expect(screen.getByRole('heading', { name: 'Further away' })).toBeOnTheScreen();

  await userEvent.setup().press(cook);
  expect(
    await screen.findByText(/^\/job-details .*"wage":"\$17 an hour".*"fromFeed":true/),
  ).toBeOnTheScreen();
});

it('asks questions between the jobs, whose answers are searches', async () => {
  await open();
  const user = userEvent.setup();
  expect(screen.queryByText('Show matching jobs')).not.toBeOnTheScreen();
  await user.press(screen.getByRole('checkbox', { name: 'Evenings' }));
  await user.press(screen.getByRole('checkbox', { name: 'Full time' }));
  await user.press(screen.getByRole('button', { name: 'Show matching jobs' }));
  expect(navigate.mock.lastCall?.[1].params).toMatchObject({
    screen: JobsRoute.JobsSearchFeed,
    params: { q: 'Evenings, Full time', QUERY_SOURCE: 'jobs' },
  });
  expect(logEvent).toHaveBeenCalledWith(
    'jobs_ui_event',
    expect.objectContaining({
      feed_index: 2,
      selected_options: 'Evenings,Full time',
      selected_indices: '2,0',
    }),
  );

  await user.press(screen.getAllByRole('button', { name: 'Close' })[0] ?? screen.root);
  expect(screen.queryByText('When do you want to work?')).not.toBeOnTheScreen();
});

it('asks members once, when they begin to scroll, what interests them', async () => {
  await open({});
  const scrollTo = (y: number) =>
    fireEvent.scroll(screen.getByTestId('JobsFeedList'), {
      nativeEvent: {
        contentOffset: { x: 0, y },
        contentSize: { height: 4000, width: 390 },
        layoutMeasurement: { height: 800, width: 390 },
      },
    });
  scrollTo(0);
  expect(screen.queryByText(/^JobsInterestPicker/)).not.toBeOnTheScreen();
  scrollTo(20);
  expect(await screen.findByText(/^JobsInterestPicker/)).toBeOnTheScreen();
});

it('introduces employers to posting, and shows their own jobs to those who have some', async () => {
  server.answer(GetMyJobsDocument, { myJobs: [{ jobId: '1' }] });
  await open({});
  expect(await screen.findByRole('button', { name: 'My Jobs' })).toBeOnTheScreen();
  await routerIsFree();
  await userEvent.setup().press(screen.getByRole('button', { name: 'Post a job' }));
  expect(await screen.findByText(/^JobPostingStack .*"PostJobValueProps"/)).toBeOnTheScreen();
});
