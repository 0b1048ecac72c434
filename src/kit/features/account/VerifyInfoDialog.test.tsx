import { act, fireEvent, render, screen, userEvent } from '@testing-library/react-native';
import { IntlProvider } from 'react-intl';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { VerifyInfoDialog } from './VerifyInfoDialog';

const metrics = {
  frame: { x: 0, y: 0, width: 390, height: 844 },
  insets: { top: 0, left: 0, right: 0, bottom: 0 },
};
const calls = { onSubmit: jest.fn(), onCancel: jest.fn(), onClose: jest.fn(), onLearnMore: jest.fn() };

const type = (label: string, text: string) =>
  act(async () => fireEvent.changeText(screen.getByLabelText(label), text));

test('a person can be saved once both names and a possible date of birth are there', async () => {
  render(
    <IntlProvider locale="en">
      <SafeAreaProvider initialMetrics={metrics}>
        <VerifyInfoDialog open {...calls} />
      </SafeAreaProvider>
    </IntlProvider>,
  );
  const save = await screen.findByRole('button', { name: 'Save' });
  await type('First name', 'Ann');
  await type('Last name', 'Miller');
  for (const impossible of ['', '13/01/1990', '12/32/1990', '12/31']) {
    await type('Date of birth', impossible);
    expect(save).toBeDisabled();
  }
  await type('Date of birth', '12311990');
  expect(screen.getByLabelText('Date of birth')).toHaveDisplayValue('12/31/1990');
  await userEvent.press(save);
  expect(calls.onSubmit.mock.calls[0][0]).toEqual({ firstName: 'Ann', lastName: 'Miller', dob: '12311990' });

  await userEvent.press(screen.getByRole('button', { name: 'Close' }));
  expect(calls.onCancel).toHaveBeenCalledTimes(1);
  expect(calls.onClose).not.toHaveBeenCalled();
});
