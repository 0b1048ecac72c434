import { useRoute } from '@react-navigation/native';
import { useIntl } from 'react-intl';
import { FeedContentType } from '@/config/FeedContentType';
import { DELIVERY_FLAGS_FILTER_NAME, DeliveryMethodOption } from '@/config/searchParameters';
import { useSearchPerformedAnalytics } from '@/domain/search/analytics/useSearchPerformedAnalytics';
import { useItemFeedNavigation } from '@/domain/search/useItemFeedNavigation';
import { Box } from '@/kit/core/Box';
import { Button } from '@/kit/core/Button';
import { SearchOutlined } from '@/kit/core/icons/SearchOutlined';
import { HorizontalScrollList } from '@/kit/core/list/HorizontalScrollList';
import { SkeletonBox } from '@/kit/core/Skeleton';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { useCloseScreen } from '@/navigation/useCloseScreen';
import { randomUUID } from '@/platform/device/random';
import { sellerTutorialMessages as messages } from '../sellerTutorial.messages';

interface SellerTutorialNearbySearchesProps {
  loading: boolean;
  terms: readonly string[];
  testId: string;
}

/** As wide as the searches of most places. */
const WIDTHS = [88, 112, 96, 128];
const LOADING_SEARCH_TERMS = Array.from({ length: 20 }, (_, index) => ({
  id: index,
  width: WIDTHS[index % 4],
}));

/** Searches of people around; a press shows what they find. */
export function SellerTutorialNearbySearches({ loading, terms, testId }: SellerTutorialNearbySearchesProps) {
  const styles = useStyles();
  const { formatMessage } = useIntl();
  const { name } = useRoute();
  const closeScreen = useCloseScreen();
  const { navigateToItemsSearchFeed } = useItemFeedNavigation();
  const { trackKeywordSearch } = useSearchPerformedAnalytics(name, FeedContentType.Default);
  if (!loading && terms.length === 0) return null;

  const search = (term: string) =>
    closeScreen(() => {
      const userSearchId = randomUUID();
      trackKeywordSearch(term, undefined, undefined, userSearchId);
      navigateToItemsSearchFeed(userSearchId, {
        q: term,
        [DELIVERY_FLAGS_FILTER_NAME]: DeliveryMethodOption.Pickup,
      });
    });

  return (
    <Box cx={styles.root} testId={testId}>
      <Text component="h2" variant="h4" cx={styles.title}>
        {formatMessage(messages.searches)}
      </Text>
      <HorizontalScrollList cx={styles.terms} testId={`${testId}.HorizontalScrollPicker`}>
        {loading
          ? LOADING_SEARCH_TERMS.map(({ id, width }) => (
              <SkeletonBox key={id} width={width} height={32} borderRadius={16} />
            ))
          : terms.map((term) => (
              <Button key={term} size="small" startIcon={SearchOutlined} onClick={() => search(term)}>
                {term}
              </Button>
            ))}
      </HorizontalScrollList>
    </Box>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  root: { gap: spacing(2) },
  title: { marginHorizontal: spacing(2) },
  terms: { paddingHorizontal: spacing(2) },
}));
