import { screen, userEvent } from '@testing-library/react-native';
import { refusal } from '@/data/testing/fakeServer';
import { openScreen, routerIsFree, server } from '@/domain/testing/openScreen';
import { SelectUserJobInterestsDocument } from '@/graphql/generated/jobs';
import { JobsRoute } from '@/navigation/routes/jobs';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import { getItem } from '@/state/storage/jsonStorage';
import { JOBS_INTEREST_PICKER_ELIGIBILITY_KEY } from '@/state/storage/storageKeys';
import { JobInterestPickerScreen } from './JobInterestPickerScreen';

const open = () =>
  openScreen(JobInterestPickerScreen, {
    route: JobsRoute.JobInterestPicker,
    user: {},
    leadsTo: [LDNavigableRoute.ErrorDialog],
  });

const user = userEvent.setup();
const choose = (name: string) => user.press(screen.getByRole('checkbox', { name }));
const sent = () => server.sent('SelectUserJobInterests').map(({ variables }) => variables.input);
const isAskedAgain = async () => !(await getItem(JOBS_INTEREST_PICKER_ELIGIBILITY_KEY, false));

beforeEach(() => {
  server.answer(SelectUserJobInterestsDocument, { selectUserJobInterests: { success: true } });
});

it('forgets the choice of who skips, and asks them again another time', async () => {
  await open();
  await choose('Retail');
  await user.press(screen.getByRole('button', { name: 'Skip' }));
  await routerIsFree();
  expect(sent()).toEqual([{ selections: [] }]);
  expect(screen.queryByText('Find your next job')).not.toBeOnTheScreen();
  expect(await isAskedAgain()).toBe(true);
});

it('closes after a refusal, too, and says why', async () => {
  server.answer(SelectUserJobInterestsDocument, () => refusal(500));
  await open();
  await choose('Retail');
  await user.press(screen.getByRole('button', { name: 'Apply' }));
  expect(await screen.findByText(/^\/error-dialog/)).toBeOnTheScreen();
  expect(await isAskedAgain()).toBe(true);
});

it('keeps up to three kinds of work, in the order of choosing', async () => {
  await open();
  expect(screen.getByRole('button', { name: 'Apply' })).toBeDisabled();
  for (const name of ['Health', 'Retail', 'Education', 'Logistics', 'Health', 'Logistics'])
    await choose(name);
  await user.press(screen.getByRole('button', { name: 'Apply' }));
  await routerIsFree();
  expect(sent()).toEqual([{ selections: ['10', '12', '29'] }]);
  expect(await isAskedAgain()).toBe(false);
});
