import { useIntl } from 'react-intl';
import { AccountProfileAvatar, type AccountProfileAvatarProps } from '../account/AccountProfileAvatar';
import { AVATAR_SIZE, MARGIN_STAR_RATING_CONTAINER, MARGIN_USER_CONTENT } from '../account/avatarSizes';
import { LDActionRightChevron } from '../icons/LDActionRightChevron';
import { LDClickableOpacity } from '../LDClickableOpacity';
import { LDMargin } from '../LDMargin';
import { LDStack } from '../LDStack';
import { LDSVG } from '../LDSVG';
import { LDText } from '../LDText';
import { LDStarRating } from './LDStarRating';
import { memberSince } from './memberSince';
import { kitProfileMessages as messages } from './profile.messages';

export interface LDUserProfileProps {
  profile?: {
    id?: string;
    avatar?: string;
    name: string;
    /** Text in place of how long the person has been a member. */
    tagLine?: string;
    /** Day on which the person joined, as digits. */
    joined?: string;
    /** The account is closed: there is no profile to open. */
    notActive?: boolean;
    rating: { average: number; count: number };
    isCertaloVerified?: boolean;
    isAutosDealer?: boolean;
    isMerchant?: boolean;
    isSubPrimeDealer?: boolean;
  };
  onClick?: () => void;
  avatarSize?: AccountProfileAvatarProps['size'];
  testID?: string;
}

/** Somebody in a row, which leads to their page where there is one. */
export function LDUserProfile({
  profile,
  onClick,
  avatarSize = AVATAR_SIZE,
  testID = 'ucl.user-profile',
}: LDUserProfileProps) {
  if (!profile?.id) return null;
  const { avatar, name, joined, notActive, rating, isCertaloVerified, isSubPrimeDealer, ...kinds } = profile;
  const tagLine = profile.tagLine || memberSince(joined);
  const row = (
    <LDStack direction="row" width="100%" crossAxisDistribution="center">
      <AccountProfileAvatar
        avatarUri={avatar}
        size={avatarSize}
        avatarBadgeSize={isCertaloVerified ? 'Default' : 'Medium'}
        isAutosDealer={kinds.isAutosDealer}
        isMerchant={kinds.isMerchant}
        isSubPrimeAutosDealer={isSubPrimeDealer}
        baseTestID="ucl.user-profile.avatar"
      />
      <LDMargin grow={1} marginLeftStep={MARGIN_USER_CONTENT}>
        <LDStack direction="column" grow={1} childSeparationStep={1}>
          <LDText baseTestID="ucl.user-profile.name">{name}</LDText>
          {rating.average > 0 && <RatingRow rating={rating} isAutosDealer={kinds.isAutosDealer} />}
          {tagLine && (
            <LDText textType="secondaryBody2" baseTestID="ucl.user-profile.member-since">
              {tagLine}
            </LDText>
          )}
        </LDStack>
      </LDMargin>
      {onClick && <LDSVG localSVG={LDActionRightChevron} tint="hint" />}
    </LDStack>
  );
  if (!onClick) return row;
  return (
    <LDClickableOpacity
      baseTestID={testID}
      disabled={notActive}
      activeOpacity={notActive ? 1 : undefined}
      onClick={onClick}
    >
      {row}
    </LDClickableOpacity>
  );
}

interface RatingRowProps {
  rating: { average: number; count: number };
  isAutosDealer?: boolean;
}

function RatingRow({ rating: { average, count }, isAutosDealer }: RatingRowProps) {
  const { formatMessage } = useIntl();
  const source = `(${isAutosDealer ? formatMessage(messages.googleReviews) : count})`;
  return (
    <LDStack
      direction="row"
      childSeparationStep={MARGIN_STAR_RATING_CONTAINER}
      crossAxisDistribution="center"
    >
      {isAutosDealer && (
        <LDText textType="secondaryBody2" baseTestID="ucl.user-profile.rating-label">
          {average}
        </LDText>
      )}
      <LDStarRating rating={average} baseTestID="ucl.user-profile" />
      <LDText textType="secondaryBody2" baseTestID="ucl.user-profile.rating-count">
        {source}
      </LDText>
    </LDStack>
  );
}
