import { useEffect } from 'react';
import type { JobPrompt } from '@/config/experiments/experiments';
import { useStatsigClient } from '@/config/experiments/useExperiment';
import type { FeedTile } from '@/domain/feed/tiles';
import { getClosedMicroProfileIds } from '@/domain/jobs/prompts/closedMicroProfiles';
import {
  MicroProfileTileId,
  type MultiSelectMicroProfileTile,
  type SearchMicroProfileTile,
} from '@/domain/jobs/prompts/microProfileTiles';
import { ModularFeedTileType } from '@/graphql/generated/schema';
import { setClosedMicroProfilesIds } from '@/state/slices/microProfiles';
import { useAppDispatch } from '@/state/store';

type PromptTile = MultiSelectMicroProfileTile | SearchMicroProfileTile;

/** Nothing for a question that lacks a part: what an experiment sends isn't checked by anybody else. */
export function getMicroProfileFromConfig(prompt: Partial<JobPrompt>): PromptTile | undefined {
  const { id, title, type, options = [], submitButtonCTA, placeholder } = prompt;
  if (!id || !title) return undefined;
  const common = { microProfileId: id, tileType: ModularFeedTileType.Job, title };
  if (type === 'MultiSelect' && options?.length && submitButtonCTA) {
    const choices = options.map((text) => ({ label: text, value: text }));
    return { ...common, tileId: MicroProfileTileId.MultiSelect, options: choices, submitButtonCTA };
  }
  if (type === 'Search' && placeholder) return { ...common, tileId: MicroProfileTileId.Search, placeholder };
  return undefined;
}

/** Puts the experiment's questions between the jobs of a feed, each at its own place. */
export function useInjectMicroProfileTiles() {
  const { getExperiment } = useStatsigClient();
  const dispatch = useAppDispatch();

  useEffect(() => {
    getClosedMicroProfileIds().then(
      (ids) => dispatch(setClosedMicroProfilesIds(ids)),
      () => undefined,
    );
  }, [dispatch]);

  function injectMicroProfileTiles(tiles: readonly FeedTile[]): readonly FeedTile[] {
    if (tiles.length === 0) return tiles;
    const prompts: Partial<JobPrompt>[] = getExperiment('gext-jobs-micro-profiles-v2').get(
      'microProfileTiles',
    );
    const result = [...tiles];
    for (const prompt of [...prompts].sort((a, b) => (a.index ?? 0) - (b.index ?? 0))) {
      const tile = getMicroProfileFromConfig(prompt);
      if (tile && typeof prompt.index === 'number') result.splice(prompt.index, 0, tile);
    }
    return result;
  }

  return { injectMicroProfileTiles };
}
