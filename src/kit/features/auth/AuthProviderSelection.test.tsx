import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { IntlProvider } from 'react-intl';
import { AuthProviderSelection } from './AuthProviderSelection';
import { GoogleButton } from './GoogleButton';

const inWindow = (title: string) => `${title} (opens in a new window)`;
const names = () => screen.getAllByRole('button').map((button) => button.props.accessibilityLabel);
const button = (provider: string) =>
  screen.getByRole('button', { name: inWindow(`Continue with ${provider}`) });

const show = (selection: ReactElement) => render(<IntlProvider locale="en">{selection}</IntlProvider>);

test('shows who is working, reports what they say, and leaves the others free', async () => {
  const setError = jest.fn();
  let finish = (_result: { error?: unknown }) => {};
  const onGoogleClick = () => new Promise<{ error?: unknown }>((resolve) => (finish = resolve));
  show(
    <AuthProviderSelection
      onGoogleClick={onGoogleClick}
      onFacebookClick={async () => undefined}
      setError={setError}
    />,
  );
  expect(names().slice(0, 2)).toEqual(
    ['Google', 'Facebook'].map((name) => inWindow(`Continue with ${name}`)),
  );
  expect(screen.getByRole('button', { name: 'Continue with email' })).toBeOnTheScreen();
  fireEvent.press(button('Google'));
  expect(button('Google')).toBeBusy();
  expect(button('Facebook')).toBeEnabled();
  await act(async () => finish({ error: 'Refused' }));
  expect(setError.mock.calls).toEqual([['Refused']]);
  expect(button('Google')).toBeEnabled();
});

test('a caller can name and order what is offered', () => {
  show(<AuthProviderSelection order={[]} onGoogleClick={async () => undefined} />);
  expect(screen.queryByRole('button')).not.toBeOnTheScreen();
  show(<GoogleButton label="Import reviews" />);
  expect(names()).toEqual([inWindow('Import reviews')]);
});
