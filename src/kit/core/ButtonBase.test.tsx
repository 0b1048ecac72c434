import { render, screen } from '@testing-library/react-native';
import { ButtonBase } from './ButtonBase';

jest.mock('@/platform/device/os', () => ({ OS: 'ios' }));

test('an iPhone says of all that can be pressed that it can be', () => {
  render(
    <>
      <ButtonBase role="tab" aria-label="Inbox" />
      <ButtonBase role="menuitem" aria-label="Delete" />
      <ButtonBase role="link" aria-label="Terms" />
    </>,
  );
  expect(screen.getAllByRole('button')).toHaveLength(2);
  expect(screen.getByRole('link')).toBeOnTheScreen();
});
