import { fireEvent, render, screen } from '@testing-library/react-native';
import { Avatar } from './Avatar';

const avatar = (src?: string) => <Avatar testId="seller" src={src} />;
const hidden = { includeHiddenElements: true };
const isPlaceholderShown = () => screen.queryByTestId('seller-user', hidden) !== null;
const tell = (outcome: 'load' | 'error') => fireEvent(screen.getByTestId('seller-image', hidden), outcome);

it('has a drawing for who has no picture, or one that fails, until another is given', () => {
  const { rerender } = render(avatar());
  expect(isPlaceholderShown()).toBe(true);

  rerender(avatar('https://a.test/1.jpg'));
  expect(isPlaceholderShown()).toBe(false);
  tell('load');
  expect(isPlaceholderShown()).toBe(false);

  rerender(avatar('https://a.test/2.jpg'));
  tell('error');
  expect(isPlaceholderShown()).toBe(true);
  expect(screen.queryByTestId('seller-image', hidden)).toBeNull();

  rerender(avatar('https://a.test/3.jpg'));
  expect(isPlaceholderShown()).toBe(false);
});
