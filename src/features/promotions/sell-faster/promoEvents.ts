import { PromotionPurchaseLength, PromotionPurchaseType } from '@/analytics/promotions/promotionNames';

const events: Partial<Record<string, { type: PromotionPurchaseType; length: PromotionPurchaseLength }>> = {
  seller_ad_1d: { type: PromotionPurchaseType.OneDay, length: PromotionPurchaseLength.OneDay },
  seller_ad_3d: { type: PromotionPurchaseType.ThreeDay, length: PromotionPurchaseLength.ThreeDay },
};

/** How reports name a promotion for a few days. */
export const describePromo = (promoType: string | null) =>
  events[promoType ?? ''] ?? {
    type: PromotionPurchaseType.Unknown,
    length: PromotionPurchaseLength.Unknown,
  };
