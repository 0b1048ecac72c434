import type { ReactNode, Ref } from 'react';
import { type MessageDescriptor, useIntl } from 'react-intl';
import type { ViewInstance } from 'react-native';
import { Box } from '../Box';
import type { SvgIconComponent } from '../icons/createSvgIcon';
import type { Cx } from '../theme/cx';
import { avatarBadgeMessages as messages } from './avatarBadge.messages';
import * as art from './badgeArt';
import { type BadgeName, chooseBadge, type UserBadges } from './chooseBadge';

export interface AvatarBadgeProps {
  userBadges?: UserBadges | null;
  /** Badge to show when `userBadges` says nothing. */
  variant?: BadgeName;
  /** The size of the avatar inside. */
  size?: 24 | 32 | 48 | 56 | 64 | 96 | 128;
  cx?: Cx;
  testId?: string;
  ref?: Ref<ViewInstance>;
  children: ReactNode;
}

interface Badge {
  Art: SvgIconComponent;
  title: MessageDescriptor;
  /** A frame is drawn round the whole avatar; a ribbon hangs from where a disc would be. */
  shape?: 'frame' | 'titledFrame' | 'ribbon';
}

const badges: Record<BadgeName, Badge> = {
  motors: { Art: art.VerifiedAutoDealer, title: messages.motors, shape: 'ribbon' },
  business: { Art: art.Business, title: messages.business },
  premiumPurple: { Art: art.PremiumPurple, title: messages.premium, shape: 'titledFrame' },
  noTitlePremiumPurple: { Art: art.PremiumRing, title: messages.premium, shape: 'frame' },
  premiumBusiness: { Art: art.PremiumBusiness, title: messages.premiumBusiness, shape: 'frame' },
  premiumCertalo: { Art: art.PremiumCertalo, title: messages.premiumCertalo, shape: 'frame' },
  certalo: { Art: art.Certalo, title: messages.certalo },
  certaloAlt: { Art: art.CertaloAlt, title: messages.certalo },
  proSeller: { Art: art.ProSeller, title: messages.proSeller },
  verified: { Art: art.Verified, title: messages.verified },
};

/** Marks an avatar with what kind of member it shows. */
export function AvatarBadge({ userBadges, variant, size = 48, cx, testId, ref, children }: AvatarBadgeProps) {
  const { formatMessage } = useIntl();
  const name = chooseBadge(userBadges, variant);
  const badge = name && badges[name];
  const rim = Math.round(size / 12);
  const disc = Math.max(12, Math.round(size / 3));
  const frame = { top: -rim, left: -rim, width: size + 2 * rim, height: size + 2 * rim };
  const places = {
    disc: { right: 0, top: size - disc, width: disc, height: disc },
    ribbon: { right: 0, top: size - disc, width: disc, height: disc * 1.8 },
    frame,
    titledFrame: { ...frame, height: (frame.height * 83) / 72 },
  };
  return (
    <Box ref={ref} testId={testId} cx={[{ alignSelf: 'flex-start' }, cx]}>
      {children}
      {badge && (
        <badge.Art
          titleAccess={formatMessage(badge.title)}
          cx={[{ position: 'absolute' }, places[badge.shape ?? 'disc']]}
        />
      )}
    </Box>
  );
}
