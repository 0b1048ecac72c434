import type { ReactNode } from 'react';
import { ProfileRatings, type ProfileRatingsProps } from '@/domain/listing/ProfileRatings';
import { Avatar } from '@/kit/core/avatar/Avatar';
import { AvatarBadge } from '@/kit/core/avatar/AvatarBadge';
import type { BadgeName } from '@/kit/core/avatar/chooseBadge';
import { Box, type BoxProps } from '@/kit/core/Box';
import { ButtonBase } from '@/kit/core/ButtonBase';
import { BAR_TEXT_GROWTH } from '@/kit/core/screen/barTextGrowth';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';

export type ChatProfileVariant =
  'premiumBusiness' | 'premiumCertalo' | 'premiumPurple' | 'proSeller' | 'certalo' | 'autos' | 'consumer';

export interface ChatProfile {
  id: string;
  variant: ChatProfileVariant;
  name: string;
  avatarSrc?: string | null;
  RatingsProps?: ProfileRatingsProps;
  verification?: { certalo?: boolean; bhphDealer?: boolean };
  /** When the person was last active, as a ready text. */
  status?: string;
  location?: string;
}

export interface ChatHeaderProps extends Omit<BoxProps, 'children'> {
  ProfileProps: ChatProfile;
  onProfileClick?: () => void;
  /** Item that the conversation is about, shown beside the person. */
  item?: ReactNode;
  dropdown?: ReactNode;
}

const AVATAR_SIZE = 48;

/** Header height with room for a name and two lines, so that nothing moves when they arrive. */
export const CHAT_HEADER_HEIGHT = 80;

/** The mark of an identity check has its place on the avatar too; a dealer has one of their own. */
function chooseBadge({ variant, verification }: ChatProfile): BadgeName | undefined {
  if (variant === 'autos' || verification?.bhphDealer) return 'motors';
  if (variant === 'consumer') return verification?.certalo ? 'certalo' : undefined;
  return variant;
}

/** Header with the person whom the user is talking to. */
export function ChatHeader({ ProfileProps, onProfileClick, item, dropdown, cx, ...props }: ChatHeaderProps) {
  const styles = useStyles();
  const { name, avatarSrc, RatingsProps, status, location } = ProfileProps;
  const profile = (
    <>
      <AvatarBadge variant={chooseBadge(ProfileProps)} size={AVATAR_SIZE}>
        <Avatar src={avatarSrc} size={AVATAR_SIZE} />
      </AvatarBadge>
      <Box cx={styles.texts}>
        <Text variant="primaryBody1" noWrap maxFontSizeMultiplier={BAR_TEXT_GROWTH}>
          {name}
        </Text>
        {RatingsProps && <ProfileRatings {...RatingsProps} />}
        {(status || location) && (
          <Text variant="tertiaryBody2" color="secondary" noWrap maxFontSizeMultiplier={BAR_TEXT_GROWTH}>
            {[status, location].filter(Boolean).join(' · ')}
          </Text>
        )}
      </Box>
    </>
  );
  return (
    <Box {...props} cx={[styles.root, cx]}>
      {onProfileClick ? (
        <ButtonBase onClick={onProfileClick} cx={styles.profile}>
          {profile}
        </ButtonBase>
      ) : (
        <Box cx={styles.profile}>{profile}</Box>
      )}
      {item}
      {dropdown}
    </Box>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  root: { flexDirection: 'row', alignItems: 'center', gap: spacing(1.5), minHeight: CHAT_HEADER_HEIGHT },
  profile: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: spacing(1.5) },
  texts: { flex: 1, minWidth: 0 },
}));
