import { act, fireEvent, render, screen, userEvent } from '@testing-library/react-native';
import { IntlProvider } from 'react-intl';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { object } from 'yup';
import { zipCodeValidationSchema } from '@/kit/core/form/validation/zipCodeValidation';
import { SetLocationDialog } from './SetLocationDialog';

const metrics = {
  frame: { x: 0, y: 0, width: 390, height: 844 },
  insets: { top: 0, left: 0, right: 0, bottom: 0 },
};
const getLocation = jest.fn();
const onClose = jest.fn();

const draw = (open = true) => (
  <IntlProvider locale="en">
    <SafeAreaProvider initialMetrics={metrics}>
      <SetLocationDialog
        open={open}
        onClose={onClose}
        onSubmit={jest.fn()}
        initialValues={{ zipCode: '62701' }}
        validationSchema={object({ zipCode: zipCodeValidationSchema })}
        getLocation={getLocation}
      />
    </SafeAreaProvider>
  </IntlProvider>
);

const user = userEvent.setup({ advanceTimers: jest.advanceTimersByTime });
const button = (name: string) => screen.getByRole('button', { name });
const type = (text: string) => act(async () => fireEvent.changeText(screen.getByLabelText('ZIP code'), text));
const pass = (milliseconds: number) => act(async () => void jest.advanceTimersByTime(milliseconds));

beforeEach(() => jest.useFakeTimers());

test('only another whole ZIP code can be applied', async () => {
  getLocation.mockResolvedValue({ city: 'Springfield', state: 'IL', zipCode: '62701' });
  render(draw());
  await user.press(button('Get my location'));
  expect(screen.getByText('Springfield, IL')).toBeOnTheScreen();
  expect(button('Apply')).toBeDisabled();
  for (const [zipCode, canApply] of [
    ['', false],
    ['9800', false],
    ['98004', true],
    ['62701', false],
  ] as const) {
    await type(zipCode);
    if (canApply) expect(button('Apply')).toBeEnabled();
    else expect(button('Apply')).toBeDisabled();
  }
  expect(screen.queryByText('Springfield, IL')).toBeNull();
});

test('a place that can’t be found is explained, until the dialog has been closed', async () => {
  getLocation.mockRejectedValue(new Error('Refused'));
  const { rerender } = render(draw());
  await user.press(button('Get my location'));
  expect(await screen.findByText("We can't find your location")).toBeOnTheScreen();
  await user.press(button('Got it'));
  expect(onClose).toHaveBeenCalledTimes(1);

  rerender(draw(false));
  await pass(100);
  rerender(draw());
  expect(screen.getByText("We can't find your location")).toBeOnTheScreen();
  rerender(draw(false));
  await pass(300);
  rerender(draw());
  expect(screen.getByText('Set Location')).toBeOnTheScreen();
});
