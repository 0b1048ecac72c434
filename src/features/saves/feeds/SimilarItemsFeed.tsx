import { useIntl } from 'react-intl';
import { useSearchFeedInteractions } from '@/domain/feed/analytics/useSearchFeedInteractions';
import { FeedContentContainer } from '@/domain/feed/FeedContentContainer';
import { LegacyFeedGrid } from '@/domain/feed/LegacyFeedGrid';
import { Box } from '@/kit/core/Box';
import { ErrorState } from '@/kit/core/error/ErrorState';
import { RefreshPlaceContext } from '@/kit/core/list/RefreshPlaceContext';
import { Spinner } from '@/kit/core/Spinner';
import { useScreen } from '@/kit/native/LDScreenProvider';
import { LDNavigation } from '@/navigation/LDNavigation';
import { feedsMessages as messages } from './feeds.messages';
import { SimilarItemsFeedEmptyState } from './SimilarItemsFeedEmptyState';
import { SimilarItemsHeader } from './SimilarItemsHeader';
import type { SourceListing } from './SourceListing';

interface SimilarItemsFeedProps {
  source: SourceListing;
  loading: boolean;
  /** Why the source listing isn't known. */
  error?: unknown;
  refetch: () => Promise<unknown>;
  withSimilarItemsAlertButton?: boolean;
  testId: string;
}

/** The surrounding feed of items like another one, under a header that names that one. */
export function SimilarItemsFeed({
  source,
  loading,
  error,
  refetch,
  withSimilarItemsAlertButton,
  testId,
}: SimilarItemsFeedProps) {
  const { formatMessage } = useIntl();
  const { screenName } = useScreen();
  const interactions = useSearchFeedInteractions(screenName);

  function renderContent() {
    if (loading) return <Spinner size={44} cx={CENTRED} testId={`${testId}.LoadingSpinner`} />;
    if (error || !source.listingId) {
      const retry = {
        label: formatMessage(messages.retry),
        isRetry: true,
        onPress: () => refetch().catch(() => undefined),
        testId: `${testId}.ErrorState.Retry`,
      };
      return (
        <Box cx={CENTRED}>
          <ErrorState
            icon="vesskin"
            error={error}
            mayBeGone
            actions={[retry]}
            testId={`${testId}.ErrorState`}
          />
        </Box>
      );
    }
    return (
      <FeedContentContainer>
        <RefreshPlaceContext value="header">
          <LegacyFeedGrid
            {...interactions}
            testId={`${testId}.FeedGrid`}
            emptyStateOverrideComponent={
              <SimilarItemsFeedEmptyState {...source} testId={`${testId}.EmptyState`} />
            }
          />
        </RefreshPlaceContext>
      </FeedContentContainer>
    );
  }

  return (
    <>
      <SimilarItemsHeader
        source={source}
        error={error}
        loading={loading}
        handleGoBack={() => LDNavigation.goBack()}
        withSimilarItemsAlertButton={withSimilarItemsAlertButton}
        testId={`${testId}.Header`}
      />
      {renderContent()}
    </>
  );
}

const CENTRED = { flex: 1, justifyContent: 'center' } as const;
