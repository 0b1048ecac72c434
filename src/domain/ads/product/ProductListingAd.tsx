import { memo } from 'react';
import { AdSettingsCtaType } from '@/graphql/generated/schema';
import { ProductListingAdContent } from './ProductListingAdContent';
import { ProductListingAdLpc } from './ProductListingAdLpc';
import { ProductListingAdModal } from './ProductListingAdModal';
import {
  type ProductAdPlace,
  type ProductAdVariantProps,
  useProductListingAdCta,
} from './useProductListingAdCta';

interface ProductListingAdProps extends ProductAdPlace {
  /** Shelf ads stand among others of their kind, under a title that says what they are. */
  isShelfAd?: boolean;
  testId?: string;
}

const DirectAd = (props: ProductAdVariantProps) => (
  <ProductListingAdContent {...props} onClick={props.navigateToPLA} />
);

/** A product of a shop outside the marketplace. The shop decides what comes between a press and its page. */
export const ProductListingAd = memo(function ProductListingAd({
  isShelfAd = false,
  testId = 'ProductListingAd',
  ...place
}: ProductListingAdProps) {
  const cta = useProductListingAdCta(place);
  const ad = place.tile.bingAd;
  if (!ad) return null;
  const ctaType = ad.adSettings?.ctaType;
  const Variant = (ctaType && variants[ctaType]) ?? DirectAd;
  // Ad tiles are recycled: one that shows another ad begins closed.
  return <Variant key={ad.ldAdId} ad={ad} isShelfAd={isShelfAd} testId={testId} {...cta} />;
});

const variants: Partial<Record<AdSettingsCtaType, typeof DirectAd>> = {
  [AdSettingsCtaType.Modal]: ProductListingAdModal,
  [AdSettingsCtaType.Lpc]: ProductListingAdLpc,
};
