import type { Ref } from 'react';
import { type MessageDescriptor, useIntl } from 'react-intl';
import type { ViewInstance } from 'react-native';
import { LDDateFormatter } from '@/config/format/LDDateFormatter';
import { readDay } from '@/config/format/readDay';
import { Avatar } from '@/kit/core/avatar/Avatar';
import { AvatarBadge } from '@/kit/core/avatar/AvatarBadge';
import type { BadgeName } from '@/kit/core/avatar/chooseBadge';
import { Box } from '@/kit/core/Box';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { getAvatarVariant, type SellerVariant, type SellerVerification } from './getAvatarVariant';
import { ProfileCardActions, type ProfileCardActionsProps } from './ProfileCardActions';
import { profileCardMessages as messages } from './profileCard.messages';

export interface ProfileCardProps extends ProfileCardActionsProps {
  name: string;
  /** The address of the picture. */
  avatarSrc?: string | null;
  /** The day on which the person joined, as digits. */
  joined?: string | null;
  variant: SellerVariant;
  verification?: SellerVerification | null;
  size?: keyof typeof sizes;
  testId?: string;
  ref?: Ref<ViewInstance>;
}

const sizes = { large: 96, extraLarge: 128 } as const;

const titles: Partial<Record<BadgeName | 'consumer', MessageDescriptor>> = {
  motors: messages.autoDealerTitle,
  proSeller: messages.proSellerTitle,
  certalo: messages.certaloTitle,
};

/** The head of a profile: who it is, and what can be done about them. */
export function ProfileCard({
  name,
  avatarSrc,
  joined,
  variant,
  verification,
  size = 'large',
  onShare,
  onReport,
  testId,
  ref,
}: ProfileCardProps) {
  const styles = useStyles();
  const { formatMessage } = useIntl();
  const badge = getAvatarVariant(variant, verification);
  const title: MessageDescriptor | undefined =
    badge === 'motors' && verification?.bhphDealer ? messages.bhphDealerTitle : titles[badge];
  const joinedDay = readDay(joined);
  return (
    <Box ref={ref} testId={testId} cx={styles.root}>
      <Box cx={styles.portrait}>
        <AvatarBadge
          size={sizes[size]}
          variant={badge === 'consumer' ? undefined : badge}
          cx={styles.centred}
        >
          <Avatar src={avatarSrc} size={sizes[size]} />
        </AvatarBadge>
        {title && (
          // The ribbon of a dealer hangs down below the picture.
          <Text
            variant="tertiaryBody1"
            align="center"
            cx={[styles.title, badge === 'motors' && { marginTop: sizes[size] / 4 }]}
          >
            {formatMessage(title)}
          </Text>
        )}
      </Box>
      <Box cx={styles.texts}>
        <Text component="h1" variant="h4">
          {name}
        </Text>
        {joinedDay && (
          <Text variant="secondaryBody2" color="secondary">
            {formatMessage(messages.joined)} {LDDateFormatter.formatToMonthAndYear(joinedDay)}
          </Text>
        )}
      </Box>
      <ProfileCardActions onShare={onShare} onReport={onReport} />
    </Box>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  root: { flexDirection: 'row', gap: spacing(2) },
  portrait: { maxWidth: sizes.extraLarge, gap: spacing(1) },
  centred: { alignSelf: 'center' },
  title: { lineHeight: 16 },
  texts: { flex: 1, gap: spacing(0.5), paddingTop: spacing(1.5) },
}));
