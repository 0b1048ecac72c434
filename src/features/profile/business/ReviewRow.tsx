import { Box } from '@/kit/core/Box';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { useInAppBrowser } from '@/kit/core/useInAppBrowser';
import { PublicProfileAutosReviewsSection } from '@/kit/native/profile/PublicProfileAutosReviewsSection';
import type { PublicProfile } from '../PublicProfile';
import { SeparatorWithPageMargin } from '../SeparatorWithPageMargin';
import { PublicAutosDealerAboutSection } from './PublicAutosDealerAboutSection';

interface ReviewRowProps {
  bio?: string | null;
  /** The whole text has been asked for. */
  onBioClick?: () => void;
  review?: NonNullable<PublicProfile['reviews']>[number];
  onReviewsClick?: () => void;
}

/** What a business says about itself, and what others say. */
export function ReviewRow({ bio, onBioClick, review, onReviewsClick }: ReviewRowProps) {
  const styles = useStyles();
  const { showInBrowser } = useInAppBrowser();
  return (
    <Box cx={styles.root}>
      {bio && (
        <>
          <SeparatorWithPageMargin />
          <PublicAutosDealerAboutSection bio={bio} onExpand={onBioClick} />
        </>
      )}
      {review && (
        <>
          <SeparatorWithPageMargin />
          <Box cx={styles.reviews}>
            <PublicProfileAutosReviewsSection
              review={review}
              onSeeMoreClicked={({ googleReviewsReadMoreUrl }) => {
                onReviewsClick?.();
                if (googleReviewsReadMoreUrl) showInBrowser(googleReviewsReadMoreUrl);
              }}
            />
          </Box>
        </>
      )}
    </Box>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  root: { gap: spacing(2), paddingVertical: spacing(2) },
  reviews: { paddingHorizontal: spacing(2) },
}));
