import { render, screen, userEvent } from '@testing-library/react-native';
import { Formik } from 'formik';
import type { ReactNode } from 'react';
import { IntlProvider } from 'react-intl';
import { Alert } from '@/platform/alert';
import { chooseFile } from '@/platform/fileChooser';
import { FileSelect } from '../file/FileSelect';
import { LocationField } from '../place/LocationField';
import { ToggleButton } from './ToggleButton';
import { ToggleButtonField } from './ToggleButtonGroup';

jest.mock('@/platform/fileChooser', () => ({ chooseFile: jest.fn() }));
jest.mock('@/platform/alert', () => ({ Alert: { alert: jest.fn() } }));

const texts = { free: 'Free', paid: 'Paid', upload: 'Upload' };

const draw = (children: ReactNode, initialValues = {}) =>
  render(
    <IntlProvider locale="en">
      <Formik initialValues={initialValues} onSubmit={() => undefined}>
        {children}
      </Formik>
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
