import { LDAdsPostXAd } from './LDAdsPostXAd';

const ad = {
  __typename: 'AdsPostXAd',
  ldAdId: 'coffee',
  adNetwork: null,
  adExperimentId: null,
  adRequestId: null,
  experimentDataHash: null,
  adTileType: null,
  searchId: null,
  clickFeedbackUrl: null,
  impressionFeedbackUrl: null,
  offer: {
    __typename: 'AdsPostXOffer',
    title: 'A bag of coffee on us',
    description: 'Freshly roasted in Springfield, and sent to you for the price of the stamp.',
    image: null,
    pixel: null,
    clickUrl: null,
    ctaYes: 'Yes, please',
    ctaNo: 'No, thanks',
    beacons: null,
    perkswallLabel: null,
    perkswallUrl: null,
  },
} as const;

export const preview = {
  title: 'Offer of a partner, as a banner',
  isFullWidth: true,
  Component: () => <LDAdsPostXAd adsPostXAd={ad} modalAd={false} testId="offer" />,
};
