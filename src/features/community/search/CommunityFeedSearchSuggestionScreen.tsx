import { useCommunityExperimentTabEnabled } from '@/config/experiments/features';
import { useSubmitSearch } from '@/domain/search/SearchQueryProvider';
import { Screen } from '@/frame/Screen';
import { useScreenEvents } from '@/frame/useScreenEvents';
import { withScreenGate } from '@/frame/withScreenGate';
import { CommunityRoute } from '@/navigation/routes/community';
import { randomUUID } from '@/platform/device/random';
import { useCommunityNavigationActions } from './useCommunityNavigationActions';

const NAME = CommunityRoute.CommunityFeedSearchSuggestion;

/** Questions have no suggestions. */
export const CommunityFeedSearchSuggestionScreen = withScreenGate(
  () => {
    const { handleSubmitCommunitySearch } = useCommunityNavigationActions();
    useScreenEvents(NAME);
    useSubmitSearch((q) => handleSubmitCommunitySearch({ q, userSearchId: randomUUID() }));
    return <Screen name={NAME} edges={['left', 'right', 'bottom']} testId={NAME} />;
  },
  () => useCommunityExperimentTabEnabled().isCommunityEnabled,
);
