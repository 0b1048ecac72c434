/** The two forms in which the marketplace sells ads to businesses itself. */
export const LDGoogleAdCustomNativeFormatId = {
  DirectSoldBanner: 'DirectSoldBanner',
  DirectSoldMRec: 'DirectSoldMRec',
} as const;

/** The fields of such an ad, as the ad network hands them on. Any of them may be missing. */
export interface CustomNativePayload {
  formatId?: string;
  headline?: string;
  businessName?: string;
  /** The name of one of the app's icons, and of one of its colours. */
  businessIconVariant?: string;
  businessIconColor?: string;
  /** The business's logo, for banners, and its picture, for large ads. */
  businessLogoLink?: string;
  imageLink?: string;
  callToActionLabel?: string;
  callToActionType?: string;
  callToAction?: string;
  ctaVariant?: string;
  ctaSize?: string;
  backgroundColor?: string;
  backgroundColorActive?: string;
  textColor?: string;
}

/** What of an ad was pressed. */
export type AdAssetName = 'callToActionLabel' | 'businessLogoLink' | 'imageLink';
