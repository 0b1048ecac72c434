import { LDSocialEmailIcon } from './icons/LDSocialEmailIcon';
import {
  LDAppleLoginButton,
  LDEmailLoginButton,
  LDFacebookLoginButton,
  LDGoogleLoginButton,
  LDLoginButton,
} from './LDLoginButton';

const onClick = () => undefined;

export const preview = {
  title: 'LDLoginButton',
  Component: () => (
    <>
      <LDFacebookLoginButton isFullWidth buttonText="Continue with Facebook" onClick={onClick} />
      <LDGoogleLoginButton isFullWidth buttonText="Continue with Google" onClick={onClick} />
      <LDAppleLoginButton isFullWidth buttonText="Continue with Apple" onClick={onClick} />
      <LDEmailLoginButton isFullWidth buttonText="Continue with email" onClick={onClick} />
      <LDFacebookLoginButton isFullWidth buttonText="Continue with Facebook" onClick={onClick} loading />
      <LDLoginButton
        isFullWidth
        buttonText="Large icon, no border in the dark"
        icon={LDSocialEmailIcon}
        look={{ iconSize: 32, borderColor: 'gray', showBorderInDarkMode: false }}
        onClick={onClick}
      />
    </>
  ),
};
