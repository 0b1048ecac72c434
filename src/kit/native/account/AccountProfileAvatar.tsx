import { useIntl } from 'react-intl';
import { Avatar } from '@/kit/core/avatar/Avatar';
import { AvatarBadge, type AvatarBadgeProps } from '@/kit/core/avatar/AvatarBadge';
import { Box } from '@/kit/core/Box';
import { LDTouchable } from '../LDTouchable';
import {
  AccountProfileAvatarBadges,
  type AvatarBadgeSize,
  type SellerKinds,
} from './AccountProfileAvatarBadges';
import { viewProfileImageMessage } from './accountAvatar.messages';
import { AVATAR_SIZE_LARGE } from './avatarSizes';
import { getFrame } from './getFrame';

export interface AccountProfileAvatarProps extends SellerKinds {
  avatarUri?: string;
  size?: AvatarBadgeProps['size'];
  isBusinessAccount?: boolean;
  isUserPremium?: boolean;
  avatarBadgeSize?: AvatarBadgeSize;
  /** Gets the picture's address; without a picture a press does nothing. */
  onPress?: (avatarUri: string) => void;
  baseTestID?: string;
}

/** Somebody's picture in the frame of their membership, with the badge of a seller. */
export function AccountProfileAvatar({
  avatarUri,
  size = AVATAR_SIZE_LARGE,
  isBusinessAccount = false,
  isUserPremium = false,
  onPress,
  baseTestID,
  ...badges
}: AccountProfileAvatarProps) {
  const { formatMessage } = useIntl();
  const variant = getFrame(isBusinessAccount, isUserPremium);
  const avatar = <Avatar src={avatarUri} size={size} testId={baseTestID && `${baseTestID}.Avatar`} />;
  const picture = (
    <Box>
      {variant ? (
        <AvatarBadge variant={variant} size={size} testId={baseTestID && `${baseTestID}.AvatarBadge`}>
          {avatar}
        </AvatarBadge>
      ) : (
        avatar
      )}
      <AccountProfileAvatarBadges {...badges} baseTestID={baseTestID} />
    </Box>
  );
  if (!onPress) return picture;
  return (
    <LDTouchable
      accessibilityLabel={formatMessage(viewProfileImageMessage)}
      onPress={() => avatarUri && onPress(avatarUri)}
    >
      {picture}
    </LDTouchable>
  );
}
