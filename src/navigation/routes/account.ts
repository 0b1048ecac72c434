import type { AuthScreenContext } from '@/analytics/auth/authNames';
import { route } from './route';

/** Person who closes their account, handed along because it can't be loaded afterwards. */
export interface ClosingAccount {
  name: string;
  email: string;
  avatarSrc: string;
  ratingAverage: number;
  ratingCount: number;
  isAutosDealer: boolean;
  /** Month of joining, such as "Jan 2019", or an empty text. */
  joinedDate: string;
}

export const AccountSettingsRoute = {
  /** The empty tab of the bottom bar. The account screen itself is LDNavigableRoute.Account. */
  Account: 'Account',
  AccountSettings: '/AccountSettings',
  PrivacySettings: 'PrivacySettings',
  BlockedUsers: '/BlockedUsers',
  AccountDeactivationDeletionStack: 'AccountDeactivationDeletionStack',
  AccountDeactivationDeletion: 'AccountDeactivationDeletion',
  AccountDeactivationDeletionForm: 'AccountDeactivationDeletionForm',
  AccountDeactivation: route<{ userInfo: ClosingAccount }>('AccountDeactivation'),
  AccountDeactivated: route<{ userInfo: ClosingAccount }>('AccountDeactivated'),
  AccountDeletion: route<{ userInfo: ClosingAccount }>('AccountDeletion'),
  DeletedAccount: route<{ userInfo: ClosingAccount }>('DeletedAccount'),
} as const;

export const ConfirmCurrentEmailRoute = {
  ConfirmCurrentEmailStack: '/confirm-current-email',
  ConfirmCurrentEmailLanding: '/confirm-current-email/landing',
  ConfirmCurrentEmailSent: '/confirm-current-email/sent',
} as const;

export const LogOutDialogRoute = { LogOutDialog: '/log-out-dialog' } as const;

export const LegalPoliciesRoute = { TermsAndPolicies: '/terms-and-policies' } as const;

/** An answer that a business has written in advance. */
export interface QuickReply {
  replyId: string;
  title: string;
  message: string;
}

export const BusinessAccountRoute = {
  BusinessTools: '/business-tools',
  QuickReplies: '/quick-replies',
  /** Edits a quick reply, or creates one if none is given. */
  CreateEditQuickReply: route<{ quickReply?: QuickReply }>('/quick-replies-create-edit'),
  AutoResponder: '/auto-responder',
  UpsellQuickReplies: '/upsell-quick-replies',
  UpsellAutoResponder: '/upsell-auto-responder',
} as const;

export const BusinessPortalRoute = { BusinessPortalLandingPage: 'BusinessPortalLandingPage' } as const;

/** Why a phone number is verified, and which of the server's demands that answers. */
export interface PhoneVerificationReason {
  context?: AuthScreenContext;
  challengeId?: string;
}

export const AccountVerificationRoute = {
  VerifyPhone: route<PhoneVerificationReason>('VerifyPhone'),
  EnterCode: route<PhoneVerificationReason & { referenceId: string; phoneNumber: string }>('EnterCode'),
  AccountVerificationStatus: 'AccountVerificationStatus',
  AccountVerificationCompleted: 'AccountVerificationCompleted',
} as const;

export const AccountVerificationActionPath = { VerifyPhone: '/accounts/verify/phone' } as const;

export const NotificationPreferenceRoute = {
  PreferenceCenter: '/user-notification-preferences',
  PreferenceModal: '/user-notification-preferences-modal',
} as const;

export const NotificationPreferenceActionPath = {
  PreferenceCenter: '/accounts/settings/notifications',
  PreferenceCenterAlt: 'accounts/settings/notificationpreferences',
} as const;
