import { act, fireEvent, render, screen, userEvent } from '@testing-library/react-native';
import { IntlProvider } from 'react-intl';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { LocationDialog, type LocationDialogProps } from './LocationDialog';

const metrics = {
  frame: { x: 0, y: 0, width: 390, height: 844 },
  insets: { top: 0, left: 0, right: 0, bottom: 0 },
};
const local = { label: 'Local pickup', value: 'local' };
const shipping = { label: 'Shipping', value: 'shipping', selected: true };
const near = { label: '5 miles', value: '5' };
const far = { label: '30 miles', value: '30', selected: true };
const bellevue = { city: 'Bellevue', state: 'WA', zipCode: '98004' };
const springfield = { city: 'Springfield', state: 'IL', zipCode: '62701' };

const calls = {
  onClose: jest.fn(),
  onGetLocationByGeolocation: jest.fn(),
  onGetLocationByZipCode: jest.fn(),
  onSetLocation: jest.fn(),
  onSetDeliveryMethod: jest.fn(),
  onSetDistance: jest.fn(),
  onSubmit: jest.fn(),
};
const draw = (props: Partial<LocationDialogProps> = {}) => (
  <IntlProvider locale="en">
    <SafeAreaProvider initialMetrics={metrics}>
      <LocationDialog
        open
        {...bellevue}
        deliveryMethods={[local, shipping]}
        distances={[near, far]}
        {...calls}
        {...props}
      />
    </SafeAreaProvider>
  </IntlProvider>
);
const user = userEvent.setup({ advanceTimers: jest.advanceTimersByTime });
const press = (name: string) => user.press(screen.getByRole('button', { name }));
const apply = async (zipCode: string) => {
  await act(async () => fireEvent.changeText(screen.getByLabelText('ZIP code'), zipCode));
  await press('Apply');
};

beforeEach(() => {
  jest.useFakeTimers();
  jest.resetAllMocks();
});

test('what was chosen is told at once, and survives the way to another place', async () => {
  calls.onGetLocationByZipCode.mockResolvedValue(springfield);
  render(draw());
  await user.press(screen.getByRole('radio', { name: 'Local pickup' }));
  expect(calls.onSetDeliveryMethod).toHaveBeenCalledWith(local);
  const nearer = { nativeEvent: { actionName: 'decrement' } };
  fireEvent(screen.getByLabelText('Location Filter Search Distance'), 'accessibilityAction', nearer);
  expect(calls.onSetDistance).toHaveBeenCalledWith(near);

  await press('Bellevue, WA 98004');
  await apply('62701');
  expect(calls.onSetLocation).toHaveBeenCalledWith(springfield);
  await press('See listings');
  expect(calls.onSubmit).toHaveBeenCalledWith({ deliveryMethod: local, distance: near });
  expect(calls.onClose).toHaveBeenCalledTimes(1);
});

test('an unknown ZIP code is refused, the present one not looked up again', async () => {
  calls.onGetLocationByZipCode.mockRejectedValue(new Error('Not found'));
  render(draw({ deliveryMethods: [], distances: [] }));
  expect(screen.queryByText('Distance')).toBeNull();
  await press('Bellevue, WA 98004');
  await apply('00000');
  expect(screen.getByText('Error: Please enter a valid US ZIP code.')).toBeOnTheScreen();
  await apply('98004');
  expect(calls.onGetLocationByZipCode).toHaveBeenCalledTimes(1);
  await press('See listings');
  expect(calls.onSubmit).toHaveBeenCalledWith({});
});

test('without a place it begins with one, also after the device wasn’t found', async () => {
  calls.onGetLocationByGeolocation.mockRejectedValue(new Error('Refused'));
  const nowhere = { city: '', state: '', zipCode: '' };
  const { rerender } = render(draw(nowhere));
  expect(screen.queryByRole('button', { name: 'Back' })).toBeNull();
  await press('Get my location');
  expect(screen.getByText("We can't find your location")).toBeOnTheScreen();
  rerender(draw({ ...nowhere, open: false }));
  await act(async () => void jest.advanceTimersByTime(300));
  rerender(draw(nowhere));
  expect(screen.getByLabelText('ZIP code')).toBeOnTheScreen();
});
