import { useIntl } from 'react-intl';
import { AVATAR_SIZE } from '../account/avatarSizes';
import { LDAvatar } from '../LDAvatar';
import { LDFlex } from '../LDFlex';
import { LDStack } from '../LDStack';
import { LDText } from '../LDText';
import { LDStarRating } from './LDStarRating';
import { kitProfileMessages as messages } from './profile.messages';

interface UserReview {
  text?: string | null;
  profilePhotoUrl?: string | null;
}

export interface ReviewSummary {
  title?: string | null;
  average?: number | string | null;
  userReviews?: readonly UserReview[] | null;
}

interface ReviewsSectionProps<Review extends ReviewSummary> {
  review: Review;
  onSeeMoreClicked?: (review: Review) => void;
}

/** What others have written elsewhere about a business. */
export function PublicProfileAutosReviewsSection<Review extends ReviewSummary>({
  review,
  onSeeMoreClicked,
}: ReviewsSectionProps<Review>) {
  const { formatMessage } = useIntl();
  return (
    <LDStack direction="column" childSeparationStep={4}>
      <LDStack direction="column" childSeparationStep={1}>
        <LDText textType="headline3">{review.title}</LDText>
        <LDStack direction="row" crossAxisDistribution="center" childSeparationStep={2}>
          <LDText textType="primaryBody1">{review.average}</LDText>
          <LDStarRating rating={Number(review.average ?? 0)} />
        </LDStack>
      </LDStack>
      {review.userReviews?.map((userReview, index) => (
        <UserReviewRow key={userReview.text} userReview={userReview} index={index} />
      ))}
      <LDText color="link" onPress={() => onSeeMoreClicked?.(review)}>
        {formatMessage(messages.seeMoreReviews)}
      </LDText>
    </LDStack>
  );
}

const UserReviewRow = ({ userReview, index }: { userReview: UserReview; index: number }) => (
  <LDStack direction="row">
    <LDFlex width={56} shrink={0}>
      <LDAvatar size={AVATAR_SIZE} source={{ uri: userReview.profilePhotoUrl }} />
    </LDFlex>
    <LDFlex grow={1} crossAxisDistribution="center">
      <LDText numberOfLines={2} baseTestID={`google-review.${index}`}>
        {userReview.text}
      </LDText>
    </LDFlex>
  </LDStack>
);
