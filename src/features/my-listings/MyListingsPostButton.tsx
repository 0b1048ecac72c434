import { useIntl } from 'react-intl';
import { useDerivedValue } from 'react-native-reanimated';
import { useMyListingsUI } from '@/config/experiments/features';
import { usePostFlowNavigation } from '@/domain/selling/usePostFlowNavigation';
import { useBottomTab } from '@/frame/bottom-tab/BottomTabProvider';
import { useBottomTabBarStyle } from '@/frame/bottom-tab/useBottomTabBarStyle';
import { BottomActionButton } from '@/kit/core/BottomActionButton';
import { FloatingActionButton } from '@/kit/core/FloatingActionButton';
import { PostNewListingOutlined } from '@/kit/core/icons/PostNewListingOutlined';
import { useMyListingsData } from './data/MyListingsDataContext';
import { useMyListingsEdit } from './edit/MyListingsEditProvider';
import { myListingsMessages as messages } from './myListings.messages';
import { useMyListingsAnalytics } from './useMyListingsAnalytics';

const MARGIN = 16;

/**
 * Lets sellers post something else. An empty list and a failed one offer that themselves, and over rows that are
 * being ticked it would cover some of them.
 */
export function MyListingsPostButton({ testId }: { testId: string }) {
  const { formatMessage } = useIntl();
  const { listings } = useMyListingsData();
  const { isEditing } = useMyListingsEdit();
  const { isNewListingsUIEnabled } = useMyListingsUI();
  const { totalHeight } = useBottomTabBarStyle();
  const { logPostButtonClicked } = useMyListingsAnalytics();
  const { navigateToPostFlow } = usePostFlowNavigation();
  if (listings.length === 0 || isEditing) return null;

  const title = formatMessage(messages.post);
  function press() {
    logPostButtonClicked();
    navigateToPostFlow();
  }

  return isNewListingsUIEnabled ? (
    <FloatingActionButton
      title={title}
      icon={PostNewListingOutlined}
      cx={{ position: 'absolute', right: MARGIN, bottom: totalHeight + MARGIN, zIndex: 1 }}
      onClick={press}
      testId={`${testId}.FloatingActionButton`}
    />
  ) : (
    <SlidingPostButton label={title} onClick={press} testId={testId} />
  );
}

interface SlidingPostButtonProps {
  label: string;
  onClick: () => void;
  testId: string;
}

/** Post button on the tab bar. It leaves with the bar, and makes room while somebody searches. */
function SlidingPostButton({ label, onClick, testId }: SlidingPostButtonProps) {
  const { totalHeight } = useBottomTabBarStyle();
  const { showBottomTabBar } = useBottomTab();
  const isSearching = useMyListingsData().queryFilter !== '';
  const showButton = useDerivedValue(() => showBottomTabBar.get() && !isSearching);
  return (
    <BottomActionButton
      showButton={showButton}
      offset={-totalHeight}
      primaryCTA={{ label, icon: PostNewListingOutlined, onClick }}
      testId={testId}
    />
  );
}
