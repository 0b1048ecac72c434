import { useState } from 'react';
import { useExperiment } from '@/config/experiments/useExperiment';

const UNRANKED = 2;

/** Ranks of the verticals, by the experiment's word for each. Later changes wait, so that nothing jumps. */
export function useNavBarIconRankingExperiment() {
  const general = useExperiment('core_-_global_nav_bar_icon_ranking_test').value;
  const regional = useExperiment('core_-_global_nav_bar_icon_ranking_test_-_dma').value;
  const [ranks] = useState(() => {
    const { enabled: _, ...given } = regional.enabled ? regional : general;
    return Object.fromEntries(Object.entries(given).map(([name, rank]) => [name, rank || UNRANKED]));
  });
  return ranks;
}
