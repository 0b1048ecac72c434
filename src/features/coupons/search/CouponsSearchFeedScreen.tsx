import { useIntl } from 'react-intl';
import { FeedContentType } from '@/config/FeedContentType';
import { FeedContentContainer } from '@/domain/feed/FeedContentContainer';
import { FeedProvider } from '@/domain/feed/FeedProvider';
import { FeedHeader } from '@/domain/feed/header/FeedHeader';
import type { SearchParams } from '@/domain/feed/searchParams';
import { Screen } from '@/frame/Screen';
import { useScreenEvents } from '@/frame/useScreenEvents';
import { GetCouponsFeedDocument } from '@/graphql/generated/coupons';
import { Box } from '@/kit/core/Box';
import { EmptyState } from '@/kit/core/EmptyState';
import { CouponOutlined } from '@/kit/core/icons/CouponOutlined';
import { CouponsRoute } from '@/navigation/routes/coupons';
import { useRouteParams } from '@/navigation/useRouteParams';
import { couponsSearchMessages as messages } from './couponsSearch.messages';

const NAME = CouponsRoute.CouponsSearchFeed;

/** Nothing is asked yet: the feed only tells the header what was searched for. */
const query = { document: GetCouponsFeedDocument, options: { skip: true } };

/** Stands where the coupons that a search has found will stand. */
export function CouponsSearchFeedScreen() {
  const { formatMessage } = useIntl();
  const params = useRouteParams<SearchParams>();
  useScreenEvents(NAME);
  return (
    <FeedProvider params={params} query={query} feedContentType={FeedContentType.Coupons}>
      <Screen name={NAME} edges={['top', 'left', 'right']}>
        <FeedContentContainer>
          <FeedHeader
            suffix={formatMessage(messages.inCoupons)}
            searchSuggestionTabRouteName={CouponsRoute.Coupons}
          />
          <Box cx={{ flexGrow: 0.5, justifyContent: 'center' }}>
            <EmptyState
              icon={<CouponOutlined fontSize="large" />}
              title={formatMessage(messages.comingSoon)}
            />
          </Box>
        </FeedContentContainer>
      </Screen>
    </FeedProvider>
  );
}
