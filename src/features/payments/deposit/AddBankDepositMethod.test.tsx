import { screen, userEvent } from '@testing-library/react-native';
import { openScreen, server } from '@/domain/testing/openScreen';
import { ADD_DEPOSIT_METHOD } from '@/graphql/generated/payments';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import { AddBankDepositMethod } from './AddBankDepositMethod';

const user = userEvent.setup();

test('money goes to no account whose numbers were typed differently', async () => {
  server.answer(ADD_DEPOSIT_METHOD, { addDepositMethod: { depositMethod: { type: 'bank' } } });
  await openScreen(AddBankDepositMethod, { route: LDNavigableRoute.AddBankDepositMethodReplace, user: {} });
  const save = () => user.press(screen.getByRole('button', { name: 'Save' }));
  await user.type(screen.getByLabelText('Routing number'), '110000000');
  await user.type(screen.getByLabelText('Confirm routing number'), '110000000');
  await user.type(screen.getByLabelText('Account number'), '000123456789');
  await user.type(screen.getByLabelText('Confirm account number'), '000123456798');
  await save();
  expect(screen.getByText(/The two numbers differ/)).toBeOnTheScreen();
  expect(server.sent('AddDepositMethod')).toHaveLength(0);

  await user.clear(screen.getByLabelText('Confirm account number'));
  await user.type(screen.getByLabelText('Confirm account number'), '000123456789');
  await save();
  expect(server.sent('AddDepositMethod')).toHaveLength(1);
  // The numbers themselves stay on the phone.
  expect(JSON.stringify(server.requests)).not.toContain('000123456789');
});
