import type { ReportReasonType } from '@/graphql/generated/schema';
import { route } from './route';

export const ProfileRoute = {
  ChangeUserProfilePhotoStack: 'ChangeUserProfilePhotoStack',
  ChangeUserProfilePhoto: 'ChangeUserProfilePhoto',
  TakeUserProfilePhoto: 'TakeUserProfilePhoto',
  ProfileContactBottomSheet: route<{ phoneNumber: string }>('ProfileContactBottomSheet'),
  PublicProfile: 'PublicProfile',
} as const;

export const ProfileActionPath = {
  PublicProfile: '/p/:userId',
  MerchantProfile: '/s/:uuid',
  ChangeUserProfilePhoto: '/profile/photo',
  TakeUserProfilePhoto: '/profile/photo/camera',
  ProfileContact: '/profile/contact/:phoneNumber',
} as const;

export interface ReportReason {
  id: string;
  name: string;
  /** More precise ones, to choose among next. */
  children?: readonly ReportReason[] | null;
}

/** What is reported, by its id as a text. */
export interface ReportedSubject {
  id: string;
  reportType: ReportReasonType;
  /** Runs when a person has been reported, before they are blocked. */
  reportUserCallback?: () => unknown;
}

export const ReportRoute = {
  ReportStack: '/report',
  /** Without reasons to list it begins with all of them. */
  ReportReasons: route<
    ReportedSubject & {
      reportReasons?: readonly ReportReason[];
      selectedReportReasons?: readonly ReportReason[];
    }
  >('/report/report-reasons'),
  /** The chosen reasons, each more precise than the one before. */
  SubmitReport: route<ReportedSubject & { reportReasons: readonly ReportReason[] }>('/report/submit-report'),
} as const;

export const RateUserRoute = {
  /** Takes the ids of listings, items and orders. */
  RateUser: route<{ listingId: string; hasActiveSubscription?: boolean; isPromoted?: boolean }>('/rate-user'),
} as const;

export const RateUserActionPath = { RateTransaction: 'rate/transaction/:listingId' } as const;
