import { defineMessage, defineMessages, type MessageTag } from 'react-intl';

export const authMessages = defineMessages({
  cancel: {
    id: 'auth.cancel',
    defaultMessage: 'Cancel',
    description: 'Leads back to the first screen of the sign-in',
  },
  terms: {
    id: 'auth.terms',
    defaultMessage: 'Terms of Service',
    description: 'Title of the page with the terms',
  },
  privacyPolicy: {
    id: 'auth.privacy-policy',
    defaultMessage: 'Privacy Policy',
    description: 'Title of the page with the privacy policy',
  },
  adPrivacy: {
    id: 'auth.AuthScreenFooter.adPrivacy',
    defaultMessage: 'Privacy settings',
    description: 'Link to the choice of how ads may use personal data',
  },
  slow: {
    id: 'auth.SlowNotice.text',
    defaultMessage: 'This is taking longer than usual. Please check your connection.',
    description: 'Appears while a log-in or sign-up is still being sent after some seconds',
  },
});

export const copyrightMessage = defineMessage<{ year: string }>({
  id: 'auth.AuthScreenFooter.copyright',
  defaultMessage: '© {year} Lindora',
  description: 'Last line of the sign-in screens',
});

type Links = { terms: MessageTag; privacy: MessageTag };

/** Terms and privacy notices above the button that agrees to them. */
export const disclaimerMessages = {
  Landing: defineMessage<Links>({
    id: 'auth.AuthDisclaimer.landing',
    defaultMessage:
      'By continuing, you agree to our <terms>Terms of Service</terms> and <privacy>Privacy Policy</privacy>.',
    description: 'What the buttons of the first screen agree to',
  }),
  Login: defineMessage<Links>({
    id: 'auth.AuthDisclaimer.login',
    defaultMessage:
      'By logging in, you agree to our <terms>Terms of Service</terms> and <privacy>Privacy Policy</privacy>.',
    description: 'What the button agrees to that logs in',
  }),
  SignUp: defineMessage<Links>({
    id: 'auth.AuthDisclaimer.signUp',
    defaultMessage:
      'By signing up, you agree to our <terms>Terms of Service</terms> and <privacy>Privacy Policy</privacy>.',
    description: 'What the button agrees to that creates an account',
  }),
};

export const landingMessages = defineMessages({
  title: {
    id: 'auth.AuthLandingScreen.title',
    defaultMessage: 'Welcome to Lindora',
    description: 'Heading of the first screen of the sign-in',
  },
  text: {
    id: 'auth.AuthLandingScreen.text',
    defaultMessage: 'Log in or sign up to chat, sell and save what you like.',
    description: 'Says below the heading what an account is good for',
  },
  emailTitle: {
    id: 'auth.login-or-signup',
    defaultMessage: 'Log in or sign up',
    description: 'Title of the screen that offers both by e-mail',
  },
  signUp: {
    id: 'auth.LoginWithEmailLandingScreen.signup',
    defaultMessage: 'Sign up',
    description: 'Button that leads to the form for a new account',
  },
  logIn: {
    id: 'auth.LoginWithEmailLandingScreen.login',
    defaultMessage: 'Log in',
    description: 'Button that leads to the log-in form',
  },
});

/** The forms for logging in and for signing up. */
export const formMessages = defineMessages({
  logInTitle: {
    id: 'auth.login-title',
    defaultMessage: 'Log in',
    description: 'Title of the log-in form',
  },
  signUpTitle: {
    id: 'auth.SignupScreen.title',
    defaultMessage: 'Sign up',
    description: 'Title of the form for a new account',
  },
  name: {
    id: 'auth.SignupScreen.name',
    defaultMessage: 'Name',
    description: 'Label of the field for the name that others will see',
  },
  email: {
    id: 'auth.LoginScreen.email',
    defaultMessage: 'Email address',
    description: 'Label of the e-mail field',
  },
  emailPlaceholder: {
    id: 'auth.LoginScreen.emailPlaceholder',
    defaultMessage: 'Ex. ann@example.com',
    description: 'Sample in the empty e-mail field',
  },
  password: {
    id: 'auth.LoginScreen.password',
    defaultMessage: 'Password',
    description: 'Label of the password field',
  },
  forgotPassword: {
    id: 'auth.ForgotPasswordLink.text',
    defaultMessage: 'Forgot password?',
    description: 'Link to the screen that sends a new password',
  },
  wrongCredentials: {
    id: 'auth.username-password-error',
    defaultMessage: 'The email address or the password is wrong.',
    description: 'Stands under both fields after a refused log-in',
  },
  emailInUse: {
    id: 'auth.SignupScreen.emailInUse',
    defaultMessage: 'There is already an account with this email address.',
    description: 'Stands under the e-mail field after a refused sign-up',
  },
  agreeAndLogin: {
    id: 'auth.LoginScreen.agreeAndLogin',
    defaultMessage: 'Agree & Log in',
    description: 'Button that logs in',
  },
  needSignUp: {
    id: 'auth.LoginScreen.needSignUp',
    defaultMessage: 'Don’t have an account? Sign up',
    description: 'Leads from the log-in form to the form for a new account',
  },
  agreeAndSignUp: {
    id: 'auth.LoginScreen.agreeAndSignUp',
    defaultMessage: 'Agree & Sign up',
    description: 'Button that creates the account',
  },
  needLogin: {
    id: 'auth.LoginScreen.needLogin',
    defaultMessage: 'Already have an account? Log in',
    description: 'Leads from the form for a new account to the log-in form',
  },
});
