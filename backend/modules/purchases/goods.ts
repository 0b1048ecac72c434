import { jobPost } from '../jobs/postJob';
import { postPlan, singlePost } from '../posting/paidPosts';
import { membership } from '../promotions/premium';
import { promotedDays, promotedPlace } from '../promotions/promotionGoods';
import type { Good } from './good';
import type { Sku } from './products';

export const goods: Readonly<Record<Sku, Good>> = {
  premium_monthly: membership,
  seller_ad_1d: promotedDays,
  seller_ad_3d: promotedDays,
  subscription_vantaro_monthly: promotedPlace,
  subscription_vantaro_yearly: promotedPlace,
  listing_post_single: singlePost,
  listing_posts_5_monthly: postPlan,
  listing_posts_20_monthly: postPlan,
  job_post: jobPost,
};
