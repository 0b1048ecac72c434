import { screen, userEvent, waitFor } from '@testing-library/react-native';
import { openScreen, routerIsFree, server } from '@/domain/testing/openScreen';
import { UPDATE_KYC } from '@/graphql/generated/payments';
import { LDCommonNavs } from '@/navigation/LDCommonNavs';
import { LDNavigation } from '@/navigation/LDNavigation';
import { FlowRoute, LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import { LDPaymentsNavigator } from '../LDPaymentsNavigator';
import { getLatestEligibleBirthday } from './birthday';
import { findNextStep } from './navigateInfoNeeded';

const presentError = jest.spyOn(LDCommonNavs, 'presentError').mockReturnValue();
const openPath = jest.spyOn(LDNavigation, 'navigateToActionPath').mockResolvedValue();
const user = userEvent.setup();
const submit = () => user.press(screen.getByRole('button', { name: 'Submit' }));
const type = (label: string, text: string) => user.type(screen.getByLabelText(label), text);

async function open(name: string) {
  await openScreen(LDPaymentsNavigator, {
    route: FlowRoute.Payments,
    params: { screen: name },
    user: {},
  });
  await routerIsFree();
}

beforeEach(() => jest.clearAllMocks());

const identity = (step: string) => ({ actionPath: `payments/identity/${step}/` });
const other = { actionPath: 'somewhere/else' };

test.each([
  [[other, identity('kyc1')], undefined, 'payments/identity/kyc1/'],
  [[identity('kyc2'), other], 'kyc1', 'payments/identity/kyc2/'],
  [[other, other], undefined, 'somewhere/else'],
  [[identity('kyc2')], 'kyc2', undefined],
  [[{ actionPath: null }], undefined, ''],
  [[], 'kyc1', undefined],
])('of %j after %s comes %s', (infoNeeded, current, next) => {
  expect(findNextStep(infoNeeded, current)).toBe(next);
});

test('goes from step to step, and closes after the last', async () => {
  server.answer(UPDATE_KYC, { kyc: [identity('kyc2')] });
  await open(LDNavigableRoute.KYC1);
  await submit();
  expect(await screen.findAllByText(/Please fill this in/)).toHaveLength(2);
  await type('Legal first name', 'Olivia');
  await type('Legal last name', 'Reed');
  await submit();
  await waitFor(() => expect(openPath).toHaveBeenCalledWith('payments/identity/kyc2/'));

  server.answer(UPDATE_KYC, { kyc: [] });
  await open(LDNavigableRoute.KYC2);
  await type('Date of birth', '02301990');
  await type('Last 4 digits of SSN', '12x345');
  await submit();
  expect(await screen.findByText(/There is no such date/)).toBeOnTheScreen();
  expect(screen.getByLabelText('Last 4 digits of SSN')).toHaveProp('value', '1234');
  await user.clear(screen.getByLabelText('Date of birth'));
  await type('Date of birth', '02281990');
  await submit();
  expect(await screen.findByText(/^Home/)).toBeOnTheScreen();
  expect(JSON.stringify(server.requests)).not.toMatch(/Olivia|1990|"1234"/);
});

test('keeps the form when the details can’t be read', async () => {
  await open(LDNavigableRoute.KYC2);
  await type('Date of birth', '02281990');
  await type('Last 4 digits of SSN', '0000');
  await submit();
  await waitFor(() => expect(presentError).toHaveBeenCalledWith({}));
  expect(screen.getByLabelText('Date of birth')).toHaveProp('value', '02/28/1990');
});

test('people are old enough on their 13th birthday', () => {
  expect(getLatestEligibleBirthday(new Date(2026, 4, 6, 15))).toEqual(new Date(2013, 4, 6));
  expect(getLatestEligibleBirthday(new Date(2028, 1, 29))).toEqual(new Date(2015, 2, 1));
});
