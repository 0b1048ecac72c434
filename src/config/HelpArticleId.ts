/** The help centre's articles. */
export const HelpArticleId = {
  AccountInvite: 360032336851,
  DepositMethod: 360032334751,
  FastDeposit: 360031994132,
  ImproveReputation: 360032336491,
  Jobs: 7878899965204,
  KYC: 360031995012,
  ManagePremium: 10542076242964,
  MessagingTips: 360031965932,
  PaymentMethod: 360032308971,
  ProcessReturn: 360031987772,
  ProhibitedJobsGuidelines: 13773436330260,
  PurchaseProtectionPolicy: 360032329891,
  ReportUserItem: 360032336271,
  ShippingFTUE: 360031987852,
  ShippingGetPaid: 360031961592,
  ShippingPolicy: 360039017352,
  CertaloVerify: 360031993072,
  VerifyPhoneWhatsThis: 360032330571,
  CreatingAnAccount: 360032335251,
  PostingItemForSale: 360031987592,
  HowToSetAPrice: 360032334411,
  CoverPhotoTips: 360031995352,
  SellingFaster: 360031994412,
  UpdatingYourListings: 360032335951,
  FindAndShareAMeetupSpot: 360032336771,
  CommunityGuidelines: 31569235444500,
  DeactivateOrDeleteAccount: 360032335451,
  ServicesPostingPolicy: 37465336191124,
} as const;

export type HelpArticleId = (typeof HelpArticleId)[keyof typeof HelpArticleId];

export const HelpSectionId = { Jobs: 6482664584596 } as const;

export type HelpSectionId = (typeof HelpSectionId)[keyof typeof HelpSectionId];
