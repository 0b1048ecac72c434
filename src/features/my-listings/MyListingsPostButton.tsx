import { useIntl } from 'react-intl';
import { usePostFlowNavigation } from '@/domain/selling/usePostFlowNavigation';
import { useBottomTabBarStyle } from '@/frame/bottom-tab/useBottomTabBarStyle';
import { FloatingActionButton } from '@/kit/core/FloatingActionButton';
import { PostNewListingOutlined } from '@/kit/core/icons/PostNewListingOutlined';
import { useMyListingsData } from './data/MyListingsDataContext';
import { myListingsMessages as messages } from './myListings.messages';
import { useMyListingsAnalytics } from './useMyListingsAnalytics';

const MARGIN = 16;

/** Lets sellers post something else. An empty list and a failed one offer that themselves. */
export function MyListingsPostButton({ testId }: { testId: string }) {
  const { formatMessage } = useIntl();
  const { listings } = useMyListingsData();
  const { totalHeight } = useBottomTabBarStyle();
  const { logPostButtonClicked } = useMyListingsAnalytics();
  const { navigateToPostFlow } = usePostFlowNavigation();
  if (listings.length === 0) return null;
  return (
    <FloatingActionButton
      title={formatMessage(messages.post)}
      icon={PostNewListingOutlined}
      cx={{ position: 'absolute', right: MARGIN, bottom: totalHeight + MARGIN, zIndex: 1 }}
      onClick={() => {
        logPostButtonClicked();
        navigateToPostFlow();
      }}
      testId={`${testId}.FloatingActionButton`}
    />
  );
}
