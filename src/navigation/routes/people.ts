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
  /** More precise reasons, to choose among next. */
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
  /** Report reasons to choose from; all of them if none are given. */
  ReportReasons: route<
    ReportedSubject & {
      reportReasons?: readonly ReportReason[];
      selectedReportReasons?: readonly ReportReason[];
    }
  >('/report/report-reasons'),
  /** Sends the report. The reasons are those chosen, each more precise than the one before. */
  SubmitReport: route<ReportedSubject & { reportReasons: readonly ReportReason[] }>('/report/submit-report'),
} as const;

export const RateUserRoute = {
  /** Rates a person; `listingId` may be the id of a listing, item or order. */
  RateUser: route<{ listingId: string; hasActiveSubscription?: boolean; isPromoted?: boolean }>('/rate-user'),
} as const;

export const RateUserActionPath = { RateTransaction: 'rate/transaction/:listingId' } as const;
