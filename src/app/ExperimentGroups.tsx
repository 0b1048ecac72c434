import { connectionTo } from '@/platform/services/connectionTo';
import { DrawnLater } from './DrawnLater';

const loadGroups = () => import('./providers/AskForGroups').then((module) => module.AskForGroups);

/** The first screen shows itself by the groups of the last start. */
export const ExperimentGroups = () =>
  connectionTo('statsig') === 'vendor' ? <DrawnLater load={loadGroups} /> : null;
