import { useIntl } from 'react-intl';
import { HelpArticleId } from '@/config/HelpArticleId';
import { Box } from '@/kit/core/Box';
import { Button } from '@/kit/core/Button';
import { Link } from '@/kit/core/Link';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { useHelpCenterNavigation } from '@/navigation/help/useHelpCenterNavigation';
import { useIsLoggedIn } from '@/state/session/session';
import { sellerTutorialMessages as messages } from '../sellerTutorial.messages';
import { useSellerTutorialAnalytics } from '../useSellerTutorialAnalytics';
import { helpArticleMessages as titles } from './helpArticles.messages';

const forNewcomers = [[titles.creatingAnAccount, HelpArticleId.CreatingAnAccount]] as const;
const forSellers = [
  [titles.postingItemForSale, HelpArticleId.PostingItemForSale],
  [titles.howToSetAPrice, HelpArticleId.HowToSetAPrice],
  [titles.coverPhotoTips, HelpArticleId.CoverPhotoTips],
  [titles.sellingFaster, HelpArticleId.SellingFaster],
  [titles.updatingYourListings, HelpArticleId.UpdatingYourListings],
  [titles.howShippingWorks, HelpArticleId.ShippingFTUE],
  [titles.findAndShareAMeetupSpot, HelpArticleId.FindAndShareAMeetupSpot],
] as const;

/** Articles about selling. */
export function SellerTutorialHelpArticles({ testId }: { testId: string }) {
  const styles = useStyles();
  const { formatMessage } = useIntl();
  const isLoggedIn = useIsLoggedIn();
  const { navigateToHelpArticle, navigateToHelpCenter } = useHelpCenterNavigation();
  const { trackHelpArticleClicked, trackViewAllHelpArticlesClicked } = useSellerTutorialAnalytics();
  const articles = isLoggedIn ? forSellers : [...forNewcomers, ...forSellers];
  return (
    <Box cx={styles.root} testId={testId}>
      <Text component="h2" variant="h4">
        {formatMessage(messages.howToSell)}
      </Text>
      {articles.map(([message, id]) => {
        const title = formatMessage(message);
        return (
          <Link
            key={id}
            onClick={() => {
              trackHelpArticleClicked(title, id);
              navigateToHelpArticle(id);
            }}
          >
            {title}
          </Link>
        );
      })}
      <Button
        variant="secondary"
        onClick={() => {
          trackViewAllHelpArticlesClicked();
          navigateToHelpCenter();
        }}
      >
        {formatMessage(messages.viewAllArticles)}
      </Button>
    </Box>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  root: { gap: spacing(2), marginHorizontal: spacing(2) },
}));
