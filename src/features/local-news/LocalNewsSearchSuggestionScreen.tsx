import { useLocalNewsExperiment } from '@/domain/local-news/useLocalNewsExperiment';
import { useSubmitSearch } from '@/domain/search/SearchQueryProvider';
import { Screen } from '@/frame/Screen';
import { useScreenEvents } from '@/frame/useScreenEvents';
import { withScreenGate } from '@/frame/withScreenGate';
import { randomUUID } from '@/platform/device/random';
import { useLocalNewsActions } from './useLocalNewsActions';

const TEST_ID = 'LocalNewsSearchSuggestionScreen';

/** Searches in the news have no suggestions. */
export const LocalNewsSearchSuggestionScreen = withScreenGate(
  () => {
    const { handleSubmitLocalNewsSearch } = useLocalNewsActions();
    useScreenEvents(TEST_ID);
    useSubmitSearch((q) => handleSubmitLocalNewsSearch({ q, userSearchId: randomUUID() }));
    return <Screen name={TEST_ID} edges={['left', 'right', 'bottom']} testId={TEST_ID} />;
  },
  () => useLocalNewsExperiment().isLocalNewsEnabled,
);
