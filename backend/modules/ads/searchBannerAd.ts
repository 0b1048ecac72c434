import type { RequestContext } from '../../context';
import { feedAds, isAdFree } from './adChoices';
import { displayAd } from './displayAd';

/** The banner above the results of a search. */
export const searchBannerAds = (context: RequestContext) =>
  isAdFree(context) || context.world.setting(feedAds) !== 'one of each kind'
    ? []
    : [displayAd('house-banner', 'search', context)];
