import { Dimensions } from 'react-native';

// The feed keeps their places free before it loads the ads' code: this file stays small.

export const LOCAL_AD_ASPECT_RATIO = 16 / 9;
const LOCAL_AD_TEXT_HEIGHT = 48;

export const getLocalAdHeight = (width: number) => width / LOCAL_AD_ASPECT_RATIO + LOCAL_AD_TEXT_HEIGHT;

/** Height of an ad with a row to itself whose network hasn't said it. */
const ROW_HEIGHT = 50;

interface DisplayAd {
  displayAdType?: string | null;
  adHeight?: number | null;
}

export const getAdRowHeight = ({ adHeight }: DisplayAd) => adHeight || ROW_HEIGHT;

/** Height of a banner, which has a row to itself. Other ads are as large as the tiles beside them. */
export const getBannerHeight = (ad: DisplayAd | null | undefined) =>
  ad?.displayAdType === 'banner' ? getAdRowHeight(ad) : undefined;

/** How the app draws an ad that comes as a list of fields. Others look like the business's. */
export const TemplateIds = {
  VLA_TEMPLATE_ID: 'vla-1.0.0',
  AD_1P_PLA_BUSINESS_TEMPLATE_ID: 'ld_pla-1.0.0',
  AD_1P_PLA_AUTOS_TEMPLATE_ID: 'ld_pla-1.1.0',
} as const;

const columnSpans = new Map<string, number>([
  [TemplateIds.VLA_TEMPLATE_ID, 1],
  [TemplateIds.AD_1P_PLA_BUSINESS_TEMPLATE_ID, 3],
  [TemplateIds.AD_1P_PLA_AUTOS_TEMPLATE_ID, 2],
]);

export const getCustomNativeAdColumnSpan = (templateId: string | null | undefined, defaultSpan = 3) =>
  columnSpans.get(templateId ?? '') ?? defaultSpan;

export const TITLE_HEIGHT = 40;
export const BUSINESS_HEIGHT = 76;
/** Car tiles are higher than wide. */
const MOTORS_RATIO = 1.3;

/** Ad height: two rows of squares between the title and the business, or one row of cars. */
export function getCustomNativeAdHeight(
  columnSpan: number,
  templateId: string | null | undefined,
  spacing = 4,
): number {
  const tile = Dimensions.get('window').width / columnSpan;
  return templateId === TemplateIds.AD_1P_PLA_AUTOS_TEMPLATE_ID
    ? TITLE_HEIGHT + BUSINESS_HEIGHT + 3 * spacing + MOTORS_RATIO * tile
    : TITLE_HEIGHT + BUSINESS_HEIGHT + 4 * spacing + 2 * tile;
}

export function getCustomNativeAdTileHeight(
  horizontalPadding: number,
  width: number,
  columnSpan: number,
  isMotorsPLA: boolean,
): number {
  const side = (width - horizontalPadding) / columnSpan;
  return isMotorsPLA ? MOTORS_RATIO * side : side;
}
