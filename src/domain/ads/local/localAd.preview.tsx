import type { ComponentProps } from 'react';
import { AdCallToActionType } from '@/graphql/generated/schema';
import { Box } from '@/kit/core/Box';
import { getLocalAdHeight } from '../adTileSizes';
import { LDLocalAd } from './LDLocalAd';

const ad: ComponentProps<typeof LDLocalAd>['localDisplayAd'] = {
  __typename: 'LocalDisplayAd',
  ldAdId: 'bike-shop',
  headline: 'Spring check for any bike: $35',
  businessName: 'Two Rivers Bike Workshop',
  locationText: 'Springfield, IL',
  callToAction: 'Visit site',
  callToActionType: AdCallToActionType.ViewSite,
  contentUrl: null,
  image: null,
  adExperimentId: null,
  adNetwork: null,
  adRequestId: null,
  adTileType: null,
  advertiserId: null,
  clickFeedbackUrl: null,
  experimentDataHash: null,
  impressionFeedbackUrl: null,
  searchId: null,
};

export const preview = {
  title: 'Ad of a local business',
  Component: () => (
    <Box cx={{ height: getLocalAdHeight(358) }}>
      <LDLocalAd localDisplayAd={ad} isListingDetail />
    </Box>
  ),
};
