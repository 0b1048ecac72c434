import { defineMessages } from 'react-intl';

export const avatarBadgeMessages = defineMessages({
  motors: {
    id: 'core.AvatarBadge.VerifiedAutoDealer',
    defaultMessage: 'Verified auto dealer',
    description: 'Avatar badge verified auto dealer icon',
  },
  business: {
    id: 'core.AvatarBadge.business',
    defaultMessage: 'Type: Business',
    description: 'Avatar badge business icon',
  },
  premium: {
    id: 'core.AvatarBadge.premiumPurple',
    defaultMessage: 'Premium',
    description: 'Avatar badge premium purple icon',
  },
  premiumBusiness: {
    id: 'core.AvatarBadge.premiumBusiness',
    defaultMessage: 'Premium Verified Business',
    description: 'Avatar badge premium with business icon',
  },
  premiumCertalo: {
    id: 'core.AvatarBadge.premiumCertalo',
    defaultMessage: 'Premium Certalo',
    description: 'Avatar badge premium with Certalo icon',
  },
  certalo: {
    id: 'core.AvatarBadge.certalo',
    defaultMessage: 'Certalo',
    description: 'Avatar badge certalo icon',
  },
  proSeller: {
    id: 'core.AvatarBadge.proSeller',
    defaultMessage: 'Pro seller',
    description: 'Avatar badge proseller icon',
  },
  verified: {
    id: 'core.AvatarBadge.verified',
    defaultMessage: 'Verified',
    description: 'Avatar badge verified icon',
  },
});
