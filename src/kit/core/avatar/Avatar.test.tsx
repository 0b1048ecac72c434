import { fireEvent, render, screen } from '@testing-library/react-native';
import { Avatar } from './Avatar';

const avatar = (src: string) => <Avatar testId="seller" src={src} />;
const hidden = { includeHiddenElements: true };
const isPlaceholderShown = () => screen.queryByTestId('seller-user', hidden) !== null;
const tell = (outcome: 'load' | 'error') => fireEvent(screen.getByTestId('seller-image', hidden), outcome);

it('stands in for a picture until it has come, and for one that fails until another is given', () => {
  const { rerender } = render(avatar('https://a.test/1.jpg'));
  expect(isPlaceholderShown()).toBe(true);
  tell('load');
  expect(isPlaceholderShown()).toBe(false);

  rerender(avatar('https://a.test/2.jpg'));
  tell('error');
  expect(isPlaceholderShown()).toBe(true);
  expect(screen.queryByTestId('seller-image', hidden)).toBeNull();

  rerender(avatar('https://a.test/3.jpg'));
  tell('load');
  rerender(avatar('https://a.test/2.jpg'));
  tell('load');
  expect(isPlaceholderShown()).toBe(false);
});
