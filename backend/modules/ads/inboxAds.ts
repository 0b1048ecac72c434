import type { RequestContext } from '../../context';
import { feedAds, isAdFree } from './adChoices';
import { displayAd } from './displayAd';
import { productAd } from './productAd';

/** They stand between the conversations, in this order. */
export function inboxAds(context: RequestContext) {
  const choice = context.world.setting(feedAds);
  if (isAdFree(context) || choice === 'none') return [];
  const product = productAd(0, 'inbox', context);
  return choice === 'one of each kind'
    ? [product, displayAd('house-banner', 'inbox', context), productAd(3, 'inbox', context)]
    : [product];
}
