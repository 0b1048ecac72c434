import { AccountProfileAvatar } from '../account/AccountProfileAvatar';
import { AVATAR_SIZE } from '../account/avatarSizes';
import { LDStack } from '../LDStack';
import { LDText } from '../LDText';
import { LDStarRating } from './LDStarRating';
import { getUsersReview } from './userReviews';

type Reviewed = NonNullable<Parameters<typeof getUsersReview>[0]>;

export interface LDPublicUserProfileProps extends Reviewed {
  avatars?: { squareImage?: string | null } | null;
  name?: string | null;
  publicLocationName?: string | null;
  isCertaloVerified?: boolean | null;
  showLocation?: boolean;
  showRating?: boolean;
  baseTestID?: string;
}

/** With whom one is dealing, in a few lines. */
export function LDPublicUserProfile({
  avatars,
  name,
  publicLocationName,
  isCertaloVerified,
  showLocation = true,
  showRating = true,
  baseTestID = 'ucl',
  ...reviewed
}: LDPublicUserProfileProps) {
  const { average, count } = getUsersReview(reviewed);
  const ratings = `(${count})`;
  const isAutosDealer = Boolean(reviewed.isAutosDealer);
  const testID = `${baseTestID}.public-profile`;
  return (
    <LDStack direction="row" grow={1} childSeparationStep={4} baseTestID={testID}>
      <AccountProfileAvatar
        avatarUri={avatars?.squareImage ?? ''}
        size={AVATAR_SIZE}
        isAutosDealer={isAutosDealer}
        avatarBadgeSize={isCertaloVerified && !isAutosDealer ? 'Tiny' : 'Normal'}
        baseTestID={testID}
      />
      <LDStack direction="column" grow={1} axisDistribution="center" crossAxisDistribution="flex-start">
        <LDText baseTestID={`${testID}.first-name`}>{name}</LDText>
        {showLocation && (
          <LDText textType="tertiaryBody2" color="secondary" baseTestID={`${testID}.location`}>
            {publicLocationName}
          </LDText>
        )}
        {(isAutosDealer || (showRating && count > 0)) && (
          <LDStack direction="row" crossAxisDistribution="center" childSeparationStep={1}>
            <LDStarRating rating={average} baseTestID={testID} />
            <LDText textType="tertiaryBody2" color="secondary" baseTestID={`${testID}.rating-count`}>
              {ratings}
            </LDText>
          </LDStack>
        )}
      </LDStack>
    </LDStack>
  );
}
