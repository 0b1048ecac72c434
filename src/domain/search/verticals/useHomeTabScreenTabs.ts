import { useIntl } from 'react-intl';
import { useCommunityExperimentTabEnabled } from '@/config/experiments/features';
import { useLocalEventsV2Experiment } from '@/domain/local-events/useLocalEventsV2Experiment';
import { useLocalNewsExperiment } from '@/domain/local-news/useLocalNewsExperiment';
import { CommunityRoute } from '@/navigation/routes/community';
import { LocalEventsRoute } from '@/navigation/routes/localEvents';
import { LocalNewsRoute } from '@/navigation/routes/localNews';
import { useNavBarIconRankingExperiment } from './useNavBarIconRankingExperiment';
import { useVerticalsEnabled } from './useVerticalsEnabled';
import { findVerticalScreens, verticals } from './verticals';

export interface HomeTabEntry {
  name: string;
  label: string;
  rank: number;
  enabled: boolean;
}

/** The verticals that the person is offered, in the order chosen for them. */
export function useHomeTabScreenTabs(): HomeTabEntry[] {
  const { formatMessage } = useIntl();
  const ranks = useNavBarIconRankingExperiment();
  const gates: Partial<Record<string, boolean>> = {
    [LocalEventsRoute.LocalEvents]: useLocalEventsV2Experiment().isLocalEventsV2Enabled,
    [LocalNewsRoute.LocalNewsFeed]: useLocalNewsExperiment().isLocalNewsEnabled,
    [CommunityRoute.CommunityFeed]: useCommunityExperimentTabEnabled().isCommunityEnabled,
  };
  const tabs = verticals
    .map(({ name, label, rankParameter }) => ({
      name,
      label: formatMessage(label),
      rank: (rankParameter && ranks[rankParameter]) ?? 1,
      enabled: findVerticalScreens(name) !== undefined && (gates[name] ?? true),
    }))
    .filter(({ enabled }) => enabled)
    .sort((a, b) => a.rank - b.rank);
  useVerticalsEnabled(tabs);
  return tabs;
}
