import type { ReactNode } from 'react';
import { useIntl } from 'react-intl';
import { AvatarBadge } from '@/kit/core/avatar/AvatarBadge';
import { Box } from '@/kit/core/Box';
import { ButtonBase } from '@/kit/core/ButtonBase';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { resizeIcon } from '../icons/createLDIcon';
import { LDTabBarPostFill } from '../icons/LDTabBarPostFill';
import { LDBorder } from '../LDBorder';
import { LDClickableOpacity } from '../LDClickableOpacity';
import { LDSVG } from '../LDSVG';
import { useColorForBackgroundColor } from '../theme/backgroundColors';
import { AccountProfileAvatarBadges } from './AccountProfileAvatarBadges';
import { changeProfileImageMessage } from './accountAvatar.messages';
import { AVATAR_SIZE_LARGE } from './avatarSizes';
import { getFrame } from './getFrame';
import { useCheckShowPremium } from './useCheckShowPremium';

interface AccountProfileImageSelectorProps {
  /** The picture. */
  children: ReactNode;
  onClick: () => void;
  isAutosDealer?: boolean;
  isSubPrimeAutosDealer?: boolean;
  isBusinessAccount?: boolean;
  isPremium?: boolean;
  testID?: string;
}

/** The person's own picture, which they can change. */
export function AccountProfileImageSelector({
  children,
  onClick,
  isAutosDealer = false,
  isSubPrimeAutosDealer = false,
  isBusinessAccount = false,
  isPremium = false,
  testID = 'ucl.profile-image-selector',
}: AccountProfileImageSelectorProps) {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const backgroundColor = useColorForBackgroundColor('alwaysDarkOverlay');
  const showsPremium = useCheckShowPremium({
    isPremium,
    isAutosDealer,
    isSubPrimeDealer: isSubPrimeAutosDealer,
    isBusinessAccount,
  });
  const variant = getFrame(isBusinessAccount, isBusinessAccount ? isPremium : showsPremium);
  const label = formatMessage(changeProfileImageMessage);

  const picture = (
    <LDBorder
      hidden
      cornerRadius="circle"
      lineWeight={showsPremium ? 'none' : 'light'}
      width={AVATAR_SIZE_LARGE}
      height={AVATAR_SIZE_LARGE}
      axisDistribution="center"
      crossAxisDistribution="center"
    >
      {children}
      <Box cx={[styles.strip, { backgroundColor }]}>
        <LDSVG localSVG={resizeIcon(LDTabBarPostFill, 20)} tint="primaryAlt" />
      </Box>
    </LDBorder>
  );
  if (variant) {
    return (
      <ButtonBase aria-label={label} onClick={onClick} testId={testID}>
        <AvatarBadge variant={variant} size={AVATAR_SIZE_LARGE} testId={`${testID}AvatarBadge`}>
          {picture}
        </AvatarBadge>
      </ButtonBase>
    );
  }
  return (
    <LDClickableOpacity accessibilityLabel={label} onClick={onClick} baseTestID={testID}>
      {picture}
      <AccountProfileAvatarBadges
        isAutosDealer={isAutosDealer}
        isSubPrimeAutosDealer={isSubPrimeAutosDealer}
        avatarBadgeSize="Medium"
        baseTestID={`${testID}AccountProfileAvatarBadges`}
      />
    </LDClickableOpacity>
  );
}

const useStyles = makeStyles(() => ({
  strip: { position: 'absolute', bottom: 0, left: 0, right: 0, alignItems: 'center', padding: 4 },
}));
