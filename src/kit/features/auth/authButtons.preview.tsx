import { AuthProviderSelection } from './AuthProviderSelection';
import { GoogleButton } from './GoogleButton';

const wait = () => new Promise<undefined>((resolve) => setTimeout(() => resolve(undefined), 2000));

export const preview = {
  title: 'Sign-in buttons',
  Component: () => (
    <>
      <AuthProviderSelection onGoogleClick={wait} onFacebookClick={wait} onAppleClick={wait} />
      <GoogleButton label="Import from Google" loading />
    </>
  ),
};
