import { PortalProvider } from '@gorhom/portal';
import { act, fireEvent, render, screen, userEvent } from '@testing-library/react-native';
import { Formik } from 'formik';
import { type ReactNode, useState } from 'react';
import { IntlProvider } from 'react-intl';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { LocationField } from '@/kit/features/place/LocationField';
import { chooseFile } from '@/platform/photos/fileChooser';
import { Alert } from '@/platform/screen/alert';
import { pressBack } from '@/platform/screen/back.web';
import { DialogProvider } from '../dialog/DialogProvider';
import { FileSelect } from '../file/FileSelect';
import { BottomSheetModalProvider } from '../sheet/BottomSheetModalProvider';
import { ModalFormFieldMultiSelection } from './ModalFormFieldMultiSelection';
import { ModalFormFieldSelection, type ModalFormFieldSelectionProps } from './ModalFormFieldSelection';
import { ToggleButton } from './ToggleButton';
import { ToggleButtonField } from './ToggleButtonGroup';

jest.mock('@/platform/photos/fileChooser', () => ({ chooseFile: jest.fn() }));
jest.mock('@/platform/screen/alert', () => ({ Alert: { alert: jest.fn() } }));

const phone = {
  frame: { x: 0, y: 0, width: 390, height: 844 },
  insets: { top: 0, left: 0, right: 0, bottom: 0 },
};

const texts = { free: 'Free', paid: 'Paid', upload: 'Upload' };

const draw = (children: ReactNode, initialValues = {}) =>
  render(
    <IntlProvider locale="en">
      <SafeAreaProvider initialMetrics={phone}>
        <Formik initialValues={initialValues} onSubmit={() => undefined}>
          {children}
        </Formik>
      </SafeAreaProvider>
    </IntlProvider>,
  );

it('chooses one segment of a field', async () => {
  const onChange = jest.fn();
  draw(
    <ToggleButtonField id="price" label="Price" onChange={onChange}>
      <ToggleButton value="free">{texts.free}</ToggleButton>
      <ToggleButton value="paid">{texts.paid}</ToggleButton>
    </ToggleButtonField>,
    { price: 'free' },
  );
  await userEvent.press(screen.getByRole('radio', { name: 'Paid' }));
  expect(screen.getByRole('radio', { name: 'Paid' })).toBeChecked();
  expect(screen.getByRole('radio', { name: 'Free' })).not.toBeChecked();
  expect(onChange).toHaveBeenCalledWith(expect.anything(), 'paid');
});

const rates = ['Hour', 'Visit'].map((label) => ({ id: label, value: label.toLowerCase(), label }));
let failToLoad = () => {};

function RateField({ onChange }: Pick<ModalFormFieldSelectionProps, 'onChange'>) {
  const [options, setOptions] = useState<typeof rates>();
  const [error, setError] = useState<unknown>();
  failToLoad = () => setError(new Error('lost'));
  return (
    <ModalFormFieldSelection
      fieldName="rate"
      title="Rate"
      options={options}
      error={error}
      onRetry={() => setOptions(rates)}
      onChange={onChange}
    />
  );
}

it('chooses an option from a sheet, which then closes', async () => {
  const onChange = jest.fn();
  draw(
    // As in the app, sheets are drawn outside of what opens them.
    <PortalProvider>
      <BottomSheetModalProvider>
        <RateField onChange={onChange} />
      </BottomSheetModalProvider>
    </PortalProvider>,
    { rate: 'hour' },
  );
  await userEvent.press(screen.getByRole('button', { name: 'Rate' }));
  // Options may come once the sheet is open, and only when they are asked for again.
  expect(await screen.findByRole('progressbar')).toBeOnTheScreen();
  act(() => failToLoad());
  await userEvent.press(await screen.findByTestId('EmptyStateActionButton0'));
  expect(await screen.findByRole('radio', { name: 'Hour' })).toBeChecked();
  await userEvent.press(await screen.findByRole('radio', { name: 'Visit' }));
  expect(screen.getByRole('button', { name: 'Rate, Visit' })).toBeOnTheScreen();
  expect(onChange).toHaveBeenCalledWith(rates[1]);
  expect(screen.queryByRole('radio')).not.toBeOnTheScreen();
});

it('takes over several options once there are enough of them, and not too many', async () => {
  const user = userEvent.setup();
  const options = ['Art', 'Food', 'Music'].map((label) => ({ id: label, value: label, label }));
  const kinds = { fieldName: 'kinds', title: 'Kinds', options };
  draw(
    <PortalProvider>
      <BottomSheetModalProvider>
        <DialogProvider>
          <ModalFormFieldMultiSelection
            {...kinds}
            isRequired
            selectionMaxLimit={2}
            enableDismissConfirmation
          />
        </DialogProvider>
      </BottomSheetModalProvider>
    </PortalProvider>,
    { kinds: ['Music'] },
  );
  const tick = (name: string) => user.press(screen.getByRole('checkbox', { name }));
  const add = () => user.press(screen.getByRole('button', { name: 'Add' }));

  await user.press(screen.getByRole('button', { name: 'Kinds, Music' }));
  await screen.findByText('Select up to 2 options');
  await tick('Music');
  await add();
  expect(screen.getByText('Please select at least 1 option')).toBeOnTheScreen();
  await tick('Food');
  await tick('Music');
  await tick('Art');
  expect(screen.getByRole('checkbox', { name: 'Art' })).not.toBeChecked();
  await add();

  const leaveBy = [
    () => user.press(screen.getByTestId('ModalFormFieldMultiSelectionClose')),
    async () => act(() => void pressBack()),
  ];
  for (const leave of leaveBy) {
    await user.press(screen.getByRole('button', { name: 'Kinds, Food + 1 more' }));
    await tick('Food');
    await leave();
    await user.press(await screen.findByText('Discard', { includeHiddenElements: true }));
    expect(screen.getByRole('button', { name: 'Kinds, Food + 1 more' })).toBeOnTheScreen();
  }
});

it("keeps a ZIP code that was typed while the phone's was looked for", async () => {
  let answer: (zipCode: string) => void = () => {};
  const found = new Promise<string>((resolve) => {
    answer = resolve;
  });
  draw(<LocationField name="zipCode" city="Seattle" state="WA" onGetMyLocation={() => found} />, {
    zipCode: '98101',
  });
  await userEvent.press(screen.getByRole('button', { name: 'Get my location' }));
  await act(async () => fireEvent.changeText(screen.getByLabelText('ZIP code'), '62701'));
  await act(async () => answer('98004'));
  expect(screen.getByLabelText('ZIP code')).toHaveDisplayValue('62701');
  expect(screen.queryByText('Seattle, WA')).toBeNull();
});

it("takes over the phone's ZIP code, and keeps the typed one when none is found", async () => {
  const onGetMyLocation = jest.fn(async () => '');
  draw(<LocationField name="zipCode" onGetMyLocation={onGetMyLocation} />, { zipCode: '98004' });
  const locate = () => userEvent.press(screen.getByRole('button', { name: 'Get my location' }));
  await locate();
  expect(screen.getByLabelText('ZIP code')).toHaveDisplayValue('98004');
  onGetMyLocation.mockResolvedValue('62701');
  await locate();
  expect(screen.getByLabelText('ZIP code')).toHaveDisplayValue('62701');
});

it.each([
  ['hands on a fitting file', { type: 'image/jpeg', size: 2_000_000 }, 1],
  ['refuses another kind and says so', { type: 'image/png', size: 10 }, 0],
  ['refuses a file that is too large and says so', { type: 'image/jpeg', size: 2_000_001 }, 0],
])('%s', async (_what, file, taken) => {
  jest.mocked(chooseFile).mockResolvedValue({ uri: 'file:///a', name: 'a', ...file });
  jest.mocked(Alert.alert).mockClear();
  const onSelect = jest.fn();
  draw(
    <FileSelect fileTypes={['image/jpeg']} maxSize={2_000_000} onSelect={onSelect}>
      {texts.upload}
    </FileSelect>,
  );
  await userEvent.press(screen.getByRole('button', { name: 'Upload' }));
  expect(onSelect).toHaveBeenCalledTimes(taken);
  expect(Alert.alert).toHaveBeenCalledTimes(1 - taken);
});
