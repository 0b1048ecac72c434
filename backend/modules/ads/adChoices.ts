import type { RequestContext } from '../../context';
import type { Setting } from '../../dev/setting';

export const feedAds: Setting = {
  id: 'feed-ads',
  label: 'Ads in feeds',
  options: ['a few', 'one of each kind', 'none'],
};

export const pageAds: Setting = {
  id: 'page-ads',
  label: 'Ads on an item’s page',
  options: [
    'a banner',
    'a shelf',
    'a banner, and one on the way back',
    'a banner, and offers on the way back',
  ],
};

export const adFeedback: Setting = {
  id: 'ad-feedback',
  label: 'What advertisers are told',
  options: ['arrives', 'is lost on the way'],
};

/** Ads are hidden from members, who pay for that. */
export const isAdFree = ({ caller }: RequestContext) => caller?.premium !== undefined;
