import { defineMessages } from 'react-intl';

export const profileCardMessages = defineMessages({
  joined: {
    id: 'profile.ProfileCard.joined',
    defaultMessage: 'Joined',
    description: 'Before the month in which the person joined',
  },
  autoDealerTitle: {
    id: 'profile.ProfileCard.autoDealerTitle',
    defaultMessage: 'Verified Auto Dealer',
    description: 'Under the picture of a dealer of cars',
  },
  bhphDealerTitle: {
    id: 'profile.ProfileCard.bhphDealerTitle',
    defaultMessage: 'Verified Low Credit Financing',
    description: 'Under the picture of a dealer who sells cars on credit of its own',
  },
  proSellerTitle: {
    id: 'profile.ProfileCard.proSellerTitle',
    defaultMessage: 'Verified Local Business',
    description: 'Under the picture of a local business',
  },
  certaloTitle: {
    id: 'profile.profileCard.certaloTitle',
    defaultMessage: 'Certalo Member',
    description: 'Under the picture of a person whose identity has been verified',
  },
  drawerTitle: {
    id: 'Profile.ProfileCard.drawerTitle',
    defaultMessage: 'Share / Report',
    description: 'Title of the choice between sharing and reporting a profile',
  },
  report: {
    id: 'profile.ProfileCard.report',
    defaultMessage: 'Report',
    description: 'Reports the person whose profile it is',
  },
  share: {
    id: 'profile.ProfileCard.share',
    defaultMessage: 'Share',
    description: 'Shares the profile',
  },
  shareOrReport: {
    id: 'profile.ProfileCard.shareOrReport',
    defaultMessage: 'Share or Report',
    description: 'Opens the choice between sharing and reporting a profile',
  },
});
