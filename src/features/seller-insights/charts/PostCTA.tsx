import { useEffect, useEffectEvent } from 'react';
import { useIntl } from 'react-intl';
import { useSellerPerformanceDashboardAnalytics } from '@/analytics/selling/useSellerPerformanceDashboardAnalytics';
import { usePostFlowNavigation } from '@/domain/selling/usePostFlowNavigation';
import { Button } from '@/kit/core/Button';
import { PostNewListingOutlined } from '@/kit/core/icons/PostNewListingOutlined';
import { chartTexts as messages } from './charts.messages';

interface PostCTAProps {
  /** No chart at all has anything to show, not only one of them. */
  isFullScreenEmptyState: boolean;
  testId?: string;
}

/** Begins a post, where nothing has been posted lately. */
export function PostCTA({ isFullScreenEmptyState, testId }: PostCTAProps) {
  const { formatMessage } = useIntl();
  const { trackPostEmptyState } = useSellerPerformanceDashboardAnalytics();
  const { navigateToPostFlow } = usePostFlowNavigation();

  const track = useEffectEvent((clicked: boolean) =>
    trackPostEmptyState({ clicked, isFullScreenEmptyState }),
  );
  useEffect(() => track(false), [isFullScreenEmptyState]);

  function post() {
    trackPostEmptyState({ clicked: true, isFullScreenEmptyState });
    navigateToPostFlow();
  }

  return (
    <Button
      variant="primary"
      fullWidth
      startIcon={PostNewListingOutlined}
      onClick={post}
      testId={testId && `${testId}.post`}
    >
      {formatMessage(messages.post)}
    </Button>
  );
}
