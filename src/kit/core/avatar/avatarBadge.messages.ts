import { defineMessages } from 'react-intl';

export const avatarBadgeMessages = defineMessages({
  motors: {
    id: 'core.AvatarBadge.motors',
    defaultMessage: 'Car dealer',
    description: 'Badge of a car dealer',
  },
  business: {
    id: 'core.AvatarBadge.business',
    defaultMessage: 'Business',
    description: 'Badge of a business',
  },
  premium: {
    id: 'core.AvatarBadge.premium',
    defaultMessage: 'Premium',
    description: 'Badge of a premium member',
  },
  premiumBusiness: {
    id: 'core.AvatarBadge.premiumBusiness',
    defaultMessage: 'Premium business',
    description: 'Badge of a business that is a premium member',
  },
  premiumCertalo: {
    id: 'core.AvatarBadge.premiumCertalo',
    defaultMessage: 'Premium, identity verified',
    description: 'Badge of a premium member with a verified identity',
  },
  certalo: {
    id: 'core.AvatarBadge.certalo',
    defaultMessage: 'Identity verified',
    description: 'Badge of a member with a verified identity',
  },
  proSeller: {
    id: 'core.AvatarBadge.proSeller',
    defaultMessage: 'Professional seller',
    description: 'Badge of a professional seller',
  },
  verified: {
    id: 'core.AvatarBadge.verified',
    defaultMessage: 'Verified',
    description: 'Badge of a verified member',
  },
});
