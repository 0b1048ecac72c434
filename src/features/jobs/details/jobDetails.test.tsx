import { screen, userEvent } from '@testing-library/react-native';
import type { Known } from '@/data/testing/fakeServer';
import { refusal } from '@/data/testing/fakeServer';
import { openScreen, routerIsFree, server } from '@/domain/testing/openScreen';
import { AffirmRejectDialogScreen } from '@/frame/dialogs/AffirmRejectDialogScreen';
import { GetJobDocument, type GetJobQuery } from '@/graphql/generated/jobs';
import { JobApplyMethod } from '@/graphql/generated/schema';
import { navigationRef } from '@/navigation/navigationRef';
import { readRouteParams } from '@/navigation/readRouteParams';
import { WebViewRoute } from '@/navigation/routes/core';
import { JobsRoute } from '@/navigation/routes/jobs';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import type { WebViewParams } from '@/navigation/useWebViewNavigation';
import { clipboard } from '@/platform/other-apps/clipboard';
import { linking } from '@/platform/other-apps/linking';
import { JobDetailsScreen } from './JobDetailsScreen';

const canOpen = jest.spyOn(linking, 'canOpen');
const openLink = jest.spyOn(linking, 'open').mockResolvedValue();
const copy = jest.spyOn(clipboard, 'setText').mockResolvedValue();

type Job = Known<NonNullable<GetJobQuery['job']>>;

const cook: Job = {
  jobId: '7',
  title: 'Cook & baker',
  companyName: 'Prairie Table',
  industry: 'Catering',
  address: { city: 'Austin', state: 'TX', zipcode: '78701' },
  relatedJobs: [{ jobId: '8', title: 'Barista', companyName: 'Prairie Table' }],
};

const press = async (name: string | RegExp) => {
  await userEvent.setup().press(await screen.findByRole('button', { name }));
  await routerIsFree();
};

async function open(job: Job | null, known: { title?: string; source?: string } = {}) {
  server.answer(GetJobDocument, { job });
  await openScreen(JobDetailsScreen, {
    route: JobsRoute.JobDetails,
    params: { jobId: '7', ...known },
    screens: { [LDNavigableRoute.AffirmRejectDialog]: AffirmRejectDialogScreen },
    leadsTo: [WebViewRoute.WebView, JobsRoute.SimilarJobs],
  });
}

const applyBy = (method: JobApplyMethod, value: string) => open({ ...cook, apply: { method, value } });

beforeEach(() => {
  jest.clearAllMocks();
  canOpen.mockResolvedValue(true);
});

it('prepares a mail that no employer’s address can add anything to', async () => {
  await applyBy(JobApplyMethod.Email, 'jobs@table.test?bcc=me@else.test');
  expect(await screen.findByText(/^Tapping "Email now" will open your default email app/)).toBeOnTheScreen();
  await press('Email now');
  const [link = ''] = openLink.mock.lastCall ?? [];
  expect(link).toMatch(/^mailto:jobs@table\.test%3Fbcc%3Dme%40else\.test\?subject=/);
  const letter = new URLSearchParams(link.slice(link.indexOf('?')));
  expect(letter.get('subject')).toBe('Lindora Application: Cook & baker - Austin, TX 78701');
  expect(letter.get('body')).toMatch(/\/job\/detail\/7$/);
});

it('asks before it dials', async () => {
  await applyBy(JobApplyMethod.Phone, '312-555-0123');
  await press('Call now');
  await press('Call (312) 555-0123');
  expect(openLink).toHaveBeenCalledWith('tel:312-555-0123');
});

it.each([
  [JobApplyMethod.Phone, '3125550123', 'Call now', '(312) 555-0123'],
  [JobApplyMethod.Email, 'jobs@table.test', 'Email now', 'jobs@table.test'],
])('offers to copy what no app takes: %s', async (method, value, button, shown) => {
  canOpen.mockResolvedValue(false);
  await applyBy(method, value);
  await press(button);
  expect(await screen.findByText(shown)).toBeOnTheScreen();
  await press('Copy');
  expect(copy).toHaveBeenCalledWith(shown);
});

it('leads from the employer’s page to similar jobs, with the list below them', async () => {
  await applyBy(JobApplyMethod.Website, 'https://table.test/apply?id=4');
  await press('Apply now');
  const { url, onClose } = readRouteParams(navigationRef.getCurrentRoute()?.params) as WebViewParams;
  expect(url).toBe('https://table.test/apply?id=4&source_id=mobile');
  onClose?.();
  expect(
    await screen.findByText(/^SimilarJobs .*"jobTitle":"Cook & baker","discipline":"25"/),
  ).toBeOnTheScreen();
  expect(navigationRef.getRootState()?.routes.map(({ name }) => name)).toEqual([
    'Home',
    JobsRoute.SimilarJobs,
  ]);
});

it('goes no further from a job that was found among similar ones', async () => {
  const apply = { method: JobApplyMethod.Website, value: 'https://table.test' };
  await open({ ...cook, apply }, { source: JobsRoute.SimilarJobs });
  await press('Apply now');
  expect(navigationRef.getCurrentRoute()?.params).not.toHaveProperty('onClose');
});

it('opens related jobs on top', async () => {
  await open(cook);
  expect(await screen.findByRole('button', { name: /Barista/ })).toBeOnTheScreen();
  expect(screen.queryByText(/^Tapping/)).not.toBeOnTheScreen();
  await press(/Barista/);
  expect(server.sent('GetJob').at(-1)?.variables.input).toEqual({ jobId: '8' });
  expect(navigationRef.getRootState()?.routes).toHaveLength(3);
});

it('says that a job is gone, and tries again after a failure', async () => {
  await open(null, { title: 'Cook' });
  expect(await screen.findByText('This job is no longer available')).toBeOnTheScreen();

  server.answer(GetJobDocument, () => refusal(500));
  await openScreen(JobDetailsScreen, { route: JobsRoute.JobDetails, params: { jobId: '9' } });
  await screen.findByRole('button', { name: 'Try again' });
  server.answer(GetJobDocument, { job: cook });
  await press('Try again');
  expect(await screen.findByText('Cook & baker')).toBeOnTheScreen();
});
