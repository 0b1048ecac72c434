import { fireEvent, render, screen } from '@testing-library/react-native';
import { IntlProvider } from 'react-intl';
import { View } from 'react-native';
import { announce } from '@/platform/screen/announce';
import { Button } from '../Button';
import { ErrorText } from './ErrorText';
import { FormField } from './FormField';

const NEXT = 'Next';
jest.mock('@/platform/screen/announce', () => ({ announce: jest.fn() }));

it('draws and says each refusal once, and nothing without one', () => {
  const show = (refusal: string | false) => screen.rerender(<ErrorText>{refusal}</ErrorText>);
  render(<ErrorText>{undefined}</ErrorText>);
  expect(screen.toJSON()).toBeNull();
  for (const refusal of ['Add an address', 'Add an address', 'Choose how to pay', false] as const)
    show(refusal);
  expect(screen.toJSON()).toBeNull();
  show('Add an address');
  expect(screen.getByText('Add an address')).toBeOnTheScreen();
  expect(jest.mocked(announce).mock.calls.map(([text]) => text)).toEqual([
    'Add an address',
    'Choose how to pay',
    'Add an address',
  ]);
});

it('says again what is still missing at each press on "Next", and nothing that the press has mended', () => {
  jest.useFakeTimers();
  const draw = (refusal: string | false) => (
    <IntlProvider locale="en">
      <ErrorText>{refusal}</ErrorText>
      <FormField label="Title" error="This field is required" />
      <Button variant="primary" onClick={jest.fn()}>
        {NEXT}
      </Button>
    </IntlProvider>
  );
  const { rerender } = render(draw('Add a photo'), { wrapper: View });
  jest.mocked(announce).mockClear();
  const press = () => fireEvent.press(screen.getByRole('button', { name: NEXT }));
  press();
  jest.advanceTimersByTime(1000);
  press();
  rerender(draw(false));
  jest.advanceTimersByTime(1000);
  expect(jest.mocked(announce).mock.calls.map(([text]) => text)).toEqual([
    'Add a photo',
    'Error: Title is required',
    'Error: Title is required',
  ]);
});
