import { ownNames, type ValueOf } from '../ownNames';

/** How a person signs in or up. */
export const AuthChannel = {
  Email: 'email',
  Facebook: 'facebook',
  Apple: 'apple',
  Google: 'google',
  Phone: 'phone',
} as const;
export type AuthChannel = ValueOf<typeof AuthChannel>;

export const AuthScreen = {
  ...ownNames(
    'CreateAccount',
    'ChangePassword',
    'EmailLanding',
    'EmailLogin',
    'EmailVerifyPrompt',
    'AuthenticationLanding',
    'PhoneNumberInput',
    'PinCodeInput',
    'ResetPasswordThroughEmail',
    'ResetPasswordChangePassword',
    'PhoneVerifyThroughEmail',
    'CodeInputThroughEmail',
    'ConfirmationSent',
    'AcceptTerms',
    'Captcha',
    'ForceEmailVerificationLanding',
    'ForceEmailVerificationSent',
  ),
  InlineChallengeLanding: 'InlineChallengeLandingScreen',
  InlineChallengeOtpInput: 'InlineChallengeOneTimePasswordInputScreen',
  InlineChallengeCongrats: 'InlineChallengeCongratsScreen',
} as const;
export type AuthScreen = ValueOf<typeof AuthScreen>;

export const AuthScreenElement = {
  ...ownNames(
    'Back',
    'Submit',
    'Success',
    'LoginFacebook',
    'LoginGoogle',
    'LoginApple',
    'LoginEmail',
    'Login',
    'LoginFailedPopup',
    'LoginFailedGotIt',
    'Cancel',
    'TermsOfService',
    'PrivacyPolicy',
    'Help',
    'HaveAccount',
    'CreateAccount',
    'ForgotPassword',
    'CheckYourEmail',
    'GotIt',
    'Resend',
    'SendCode',
    'SendMagicLink',
    'Save',
    'Send',
    'VerifyPinCode',
    'NoPhone',
    'Done',
    'LearnMore',
    'AdPrivacy',
    'AccountRecovery',
    'DidntReceive',
  ),
  WhatIsThis: 'WhatIsThis?',
} as const;
export type AuthScreenElement = ValueOf<typeof AuthScreenElement>;

/** Why a person is asked to prove who they are. */
export const AuthScreenContext = {
  ...ownNames(
    'SocialAccountLogin',
    'PhoneNumberChange',
    'PhoneNumberAdd',
    'NewDevice',
    'AccountUpdate',
    'Registration',
    'ExistingUser',
    'EmailUpdate',
    'DepositMethod',
    'None',
  ),
  PostflowPrompt: 'PostFlowPrompt',
} as const;
export type AuthScreenContext = ValueOf<typeof AuthScreenContext>;

export const InlineChallengeContext = { Login: 'login' } as const;
