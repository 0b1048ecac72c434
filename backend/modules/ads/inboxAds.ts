import type { RequestContext } from '../../context';
import { feedAds, isAdFree } from './adChoices';
import { displayAd } from './displayAd';
import { productAd } from './productAd';

/** Ads between the conversations of the inbox, in this order. */
export function inboxAds(context: RequestContext) {
  const choice = context.world.setting(feedAds);
  if (isAdFree(context) || choice === 'none') return [];
  const product = productAd(0, 'inbox', context);
  return choice === 'one of each kind'
    ? [product, displayAd('house-banner', 'inbox', context), productAd(3, 'inbox', context)]
    : [product];
}
