import type { ReactNode } from 'react';
import { type MessageDescriptor, useIntl } from 'react-intl';
import { FeedContentType } from '@/config/FeedContentType';
import { FeedContentContainer } from '@/domain/feed/FeedContentContainer';
import { FeedGrid } from '@/domain/feed/FeedGrid';
import { FeedProvider, type FeedProviderProps } from '@/domain/feed/FeedProvider';
import { Screen } from '@/frame/Screen';
import { TitledHeader } from '@/frame/TitledHeader';
import { useScreenEvents } from '@/frame/useScreenEvents';
import { ScrollAwayProvider } from '@/kit/core/screen/ScrollAwayProvider';
import { useStackNavigation } from '@/navigation/useStackNavigation';
import { CommunityFeedLoader } from '../feed/CommunityFeedLoader';
import { communityCells } from '../feed/CommunityPostCell';
import { communityPresentation } from '../feed/communityPresentation';
import { CommunityEmptyState, type CommunityEmptyStateVariant } from './CommunityEmptyState';

interface CommunityListScreenProps
  extends Pick<FeedProviderProps, 'query' | 'cacheKeyPrefix' | 'feedTilesModifier'> {
  name: string;
  title: MessageDescriptor;
  emptyState: CommunityEmptyStateVariant;
  /** Content above the questions, which scrolls away with them. */
  children?: ReactNode;
}

/** A list of questions that somebody has a part in. */
export function CommunityListScreen({
  name,
  title,
  emptyState,
  children,
  ...feed
}: CommunityListScreenProps) {
  const { formatMessage } = useIntl();
  const { goBack } = useStackNavigation();
  useScreenEvents(name);
  return (
    <FeedProvider
      {...feed}
      feedContentType={FeedContentType.Community}
      feedPresentation={communityPresentation}
    >
      <Screen name={name} testId={name}>
        <TitledHeader title={formatMessage(title)} goBack={goBack} />
        <ScrollAwayProvider>
          <FeedContentContainer>
            {children}
            <FeedGrid
              cells={communityCells}
              loadingState={<CommunityFeedLoader />}
              emptyState={<CommunityEmptyState variant={emptyState} />}
              testId={`${name}.Content`}
            />
          </FeedContentContainer>
        </ScrollAwayProvider>
      </Screen>
    </FeedProvider>
  );
}
