import { TemplateIds } from '../adTileSizes';
import { CustomNativeAd } from './CustomNativeAd';
import type { CustomNativeAdRecord } from './nativeAd';
import { VehicleListingAd } from './VehicleListingAd';

/** Draws an ad in the form that its template names. */
export function DynamicCustomNativeAd({ ad, testId }: { ad: CustomNativeAdRecord; testId: string }) {
  if (ad.templateId === TemplateIds.VLA_TEMPLATE_ID) return <VehicleListingAd ad={ad} testId={testId} />;
  const isMotorsPLA = ad.templateId === TemplateIds.AD_1P_PLA_AUTOS_TEMPLATE_ID;
  return <CustomNativeAd ad={ad} isMotorsPLA={isMotorsPLA} testId={testId} />;
}
