export const ProfileRoute = {
  ChangeUserProfilePhotoStack: 'ChangeUserProfilePhotoStack',
  ChangeUserProfilePhoto: 'ChangeUserProfilePhoto',
  TakeUserProfilePhoto: 'TakeUserProfilePhoto',
  ProfileContactBottomSheet: 'ProfileContactBottomSheet',
  PublicProfile: 'PublicProfile',
} as const;

export const ProfileActionPath = {
  PublicProfile: '/p/:userId',
  MerchantProfile: '/s/:uuid',
} as const;

export const ReportRoute = {
  ReportStack: '/report',
  ReportReasons: '/report/report-reasons',
  SubmitReport: '/report/submit-report',
} as const;

export const RateUserRoute = { RateUser: '/rate-user' } as const;

export const RateUserActionPath = { RateTransaction: 'rate/transaction/:listingId' } as const;
