import { FeedQuerySource } from '@/navigation/links/FeedQuerySource';
import { useJobsNavigation } from '@/navigation/useJobsNavigation';
import { randomUUID } from '@/platform/device/random';
import { usePromptAnalytics } from '../analytics/usePromptAnalytics';
import { MultiSelectPromptRow } from './MultiSelectPromptRow';
import type { MultiSelectMicroProfileTile, SearchMicroProfileTile } from './microProfileTiles';
import { SearchPromptRow } from './SearchPromptRow';

interface PromptRowProps<Tile> {
  tile: Tile;
  /** The question's place in the feed. */
  index: number;
}

function useSearchForAnswer() {
  const { navigateToJobsSearchFeed } = useJobsNavigation();
  return (q: string) => navigateToJobsSearchFeed(randomUUID(), { QUERY_SOURCE: FeedQuerySource.Jobs, q });
}

/** A question with several answers, which finds jobs for the chosen ones. */
export function JobsMultiSelectPromptRow({ tile, index }: PromptRowProps<MultiSelectMicroProfileTile>) {
  const search = useSearchForAnswer();
  const { trackMicroProfileMultiSelectSubmit, trackDismissMicroProfilePromptClick } = usePromptAnalytics();
  return (
    <MultiSelectPromptRow
      tile={tile}
      onSubmit={(selected) => {
        trackMicroProfileMultiSelectSubmit(tile, index, selected);
        search(selected.map(({ value }) => value).join(', '));
      }}
      onClose={() => trackDismissMicroProfilePromptClick(tile, index)}
    />
  );
}

/** A question that finds jobs for what was typed. */
export function JobsSearchPromptRow({ tile, index }: PromptRowProps<SearchMicroProfileTile>) {
  const search = useSearchForAnswer();
  const { trackMicroProfileSearchSubmit, trackDismissMicroProfilePromptClick } = usePromptAnalytics();
  return (
    <SearchPromptRow
      tile={tile}
      onSearch={(text) => {
        trackMicroProfileSearchSubmit(tile, index, text);
        search(text);
      }}
      onClose={() => trackDismissMicroProfilePromptClick(tile, index)}
    />
  );
}
