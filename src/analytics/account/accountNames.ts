import { ownNames, type ValueOf } from '../ownNames';

export const AccountEventName = {
  UserLoggedIn: 'user_logged_in',
  UserRegistered: 'user_registered',
  Login: 'login_ui_event',
  AccountCreation: 'account_creation_ui_event',
  InlineChallenge: 'inline_challenge_ui_event',
  ForceEmailVerification: 'force_email_verification_ui_event',
  EmailVerification: 'email_verification_ui_event',
  PhoneVerification: 'phone_verification_ui_event',
  ResetPassword: 'reset_password_ui_event',
  ChangePassword: 'change_password_ui_event',
  Share: 'account_share_ui_event',
  MyAccount: 'my_account_ui_event',
  PublicProfile: 'public_profile_ui_event',
} as const;
export type AccountEventName = ValueOf<typeof AccountEventName>;

export const AccountScreenNames = ownNames(
  'MyAccount',
  'MyAccountSettings',
  'EnterEmail',
  'ChangeProfilePhoto',
  'CertaloVerified',
  'MyAccountSettings_Name',
  'MyAccountSettings_Location',
  'MyAccountSettingsCustomProfile',
  'AdvertisingPreferences',
  'InviteFriendsPromo',
  'PublicProfileUser',
  'PublicProfileMerchant',
  'PublicProfileBusiness',
  'PublicProfileDealer',
);
export type AccountScreenNames = ValueOf<typeof AccountScreenNames>;

export const AccountScreenElement = ownNames(
  'CloseIcon',
  'ChangePhoto',
  'EmailVerifiedIcon',
  'PurchasesAndSales',
  'Payments',
  'SavedSearched',
  'SavedItems',
  'AccountSettings',
  'PublicProfile',
  'CustomProfileLink',
  'Vantaro',
  'Help',
  'TermsAndPolicies',
);
export type AccountScreenElement = ValueOf<typeof AccountScreenElement>;

export const AccountSettingsScreenElement = ownNames(
  'Name',
  'Email',
  'ChangePassword',
  'Location',
  'VerifyLocation',
  'NotificationPreferences',
  'AboutLindora',
  'LogOut',
  'Certalo',
  'AdPrivacy',
  'AccountDeletion',
  'Back',
  'Save',
  'Cancel',
  'Close',
  'TermsOfService',
  'TakePhoto',
  'SelectPhoto',
  'SendConfirmation',
);
export type AccountSettingsScreenElement = ValueOf<typeof AccountSettingsScreenElement>;

export const PublicProfileScreenElement = ownNames(
  'Share',
  'Report',
  'Cancel',
  'ShareOrReport',
  'ShareReportDialogue',
  'Call',
  'SeeMore',
  'SeeLess',
);
export type PublicProfileScreenElement = ValueOf<typeof PublicProfileScreenElement>;

export const AdvertisingPreferencesScreenElement = ownNames('CCPAOptOut', 'PPIDOptOut');
export type AdvertisingPreferencesScreenElement = ValueOf<typeof AdvertisingPreferencesScreenElement>;

/** The two tabs of the people whom somebody follows, and who follow them. */
export const FollowScreenIdentifier = { Followers: 'followers', Following: 'following' } as const;
export type FollowScreenIdentifier = ValueOf<typeof FollowScreenIdentifier>;
