import { render, screen } from '@testing-library/react-native';
import { announce } from '@/platform/screen/announce';
import { ErrorText } from './ErrorText';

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
