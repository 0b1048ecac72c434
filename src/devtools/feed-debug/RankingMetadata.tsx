import { selectRankingStats } from '@/state/slices/feedDebug';
import { useAppSelector } from '@/state/store';
import { DataRow } from './DataRow';

/** What the server says about the ranking as a whole. */
export const RankingMetadata = () =>
  useAppSelector(selectRankingStats).map(({ key, value }) => (
    <DataRow key={key} label={key ?? ''} value={value ?? ''} />
  ));
