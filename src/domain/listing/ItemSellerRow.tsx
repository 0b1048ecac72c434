import type { Ref } from 'react';
import { type MessageDescriptor, useIntl } from 'react-intl';
import type { ViewInstance } from 'react-native';
import { UserSellerType } from '@/graphql/generated/schema';
import { Avatar } from '@/kit/core/avatar/Avatar';
import { AvatarBadge } from '@/kit/core/avatar/AvatarBadge';
import { Box } from '@/kit/core/Box';
import { ChevronRightOutlined } from '@/kit/core/icons/ChevronRightOutlined';
import { Text } from '@/kit/core/Text';
import type { Cx } from '@/kit/core/theme/cx';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { getAvatarBadge, getSellerVariant, type SellerKind } from './getAvatarBadge';
import { HighlightedLocation } from './HighlightedLocation';
import { itemSellerRowMessages as messages } from './itemSellerRow.messages';
import { ProfileRatings, type ProfileRatingsProps } from './ProfileRatings';

interface KindLook {
  /** The kind of business, told below the name. */
  title?: MessageDescriptor;
  /** People's rows tell since when they are there; a business has its ratings on a line of its own. */
  isPerson?: boolean;
}

const looks: Record<SellerKind, KindLook> = {
  [UserSellerType.Consumer]: { isPerson: true },
  [UserSellerType.Premium]: { isPerson: true },
  [UserSellerType.ProSeller]: { title: messages.proSeller },
  [UserSellerType.AutoDealer]: { title: messages.autoDealer },
  [UserSellerType.BhphDealer]: { title: messages.bhphDealer },
  premiumBusiness: { title: messages.proSeller },
  premiumCertalo: { isPerson: true },
  certalo: { isPerson: true },
  buyer: {},
  deactivated: {},
};

const sizes = { small: 48, medium: 64 } as const;

export interface ItemSellerRowProps {
  name: string;
  variant: SellerKind;
  avatarSrc?: string | null;
  verification?: { certalo?: boolean | null };
  size?: keyof typeof sizes;
  /** Month and year in which the user joined. */
  joined?: string;
  /** When the user was last active, as a ready text. */
  lastActive?: string | null;
  location?: string | null;
  RatingsProps?: ProfileRatingsProps;
  truncateName?: boolean;
  withChevron?: boolean;
  /** Location override: shows the place of any kind of user. */
  isLocationOverride?: boolean;
  /** Joined override: shows since when any kind of user is there, without ratings in that line. */
  isJoinedOverride?: boolean;
  highlightFields?: { location?: boolean };
  isProfileCard?: boolean;
  cx?: Cx;
  testId?: string;
  ref?: Ref<ViewInstance>;
}

/** A seller in a row: who they are. */
export function ItemSellerRow({
  name,
  variant,
  avatarSrc,
  verification,
  size = 'medium',
  joined = 'unknown',
  lastActive,
  location,
  RatingsProps,
  truncateName,
  withChevron,
  isLocationOverride,
  isJoinedOverride,
  highlightFields,
  isProfileCard,
  cx,
  testId,
  ref,
}: ItemSellerRowProps) {
  const styles = useStyles();
  const { formatMessage } = useIntl();
  const { title, isPerson } = looks[variant];
  const isActive = variant !== 'deactivated';
  const showsLocation = location && (isLocationOverride || (variant === 'buyer' && !lastActive));
  const ratings = isActive && RatingsProps && <ProfileRatings {...RatingsProps} />;
  const ratingsFollowJoined = isPerson && !isJoinedOverride;

  return (
    <Box ref={ref} testId={testId} cx={[styles.root, isProfileCard && styles.card, cx]}>
      <AvatarBadge variant={getAvatarBadge(getSellerVariant(variant, verification))} size={sizes[size]}>
        <Avatar src={avatarSrc} size={sizes[size]} testId={testId && `${testId}Avatar`} />
      </AvatarBadge>
      <Box cx={styles.info}>
        <Text variant="primaryBody1" noWrap={truncateName} testId={testId && `${testId}Name`}>
          {name}
        </Text>
        {showsLocation && !highlightFields?.location && (
          <Text variant="secondaryBody2" color="secondary">
            {location}
          </Text>
        )}
        {(isPerson || (joined && isJoinedOverride)) && (
          <Box cx={styles.line} testId={testId && `${testId}MemberSince`}>
            <Box cx={styles.facts}>
              {joined && (
                <Text variant="secondaryBody2" cx={styles.fact}>
                  {`${formatMessage(messages.joinedShort)} ${joined}`}
                </Text>
              )}
              {ratingsFollowJoined && ratings && (
                <Box cx={styles.fact}>
                  {joined && Boolean(RatingsProps?.total) && (
                    <Text aria-hidden variant="secondaryBody2" align="center" cx={styles.separator}>
                      |
                    </Text>
                  )}
                  {ratings}
                </Box>
              )}
            </Box>
          </Box>
        )}
        {!isPerson && ratings}
        {title && <Text variant="secondaryBody2">{formatMessage(title)}</Text>}
        {isActive && lastActive && <Text variant="secondaryBody1">{lastActive}</Text>}
        {showsLocation && highlightFields?.location && <HighlightedLocation location={location} />}
      </Box>
      {withChevron && <ChevronRightOutlined cx={styles.chevron} testId={testId && `${testId}Chevron`} />}
    </Box>
  );
}

const useStyles = makeStyles(({ palette, spacing, shape }) => ({
  root: { flexDirection: 'row', alignItems: 'center', gap: spacing(1.5) },
  card: {
    padding: spacing(2),
    borderWidth: 1,
    borderColor: palette.common.limestone,
    borderRadius: shape.borderRadius,
  },
  info: { flex: 1, gap: spacing(0.25) },
  /** The separator is cut off where narrow phones show the text after it on a line of its own. */
  line: { overflow: 'hidden' },
  facts: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', marginLeft: -spacing(2) },
  fact: { justifyContent: 'center', marginLeft: spacing(2) },
  separator: { position: 'absolute', left: -spacing(2), width: spacing(2) },
  chevron: { color: palette.text.secondary },
}));
