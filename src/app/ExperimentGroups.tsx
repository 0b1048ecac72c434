import { connectionTo } from '@/platform/services/connectionTo';
import { DrawnLater } from './DrawnLater';

const loadGroups = () => import('./providers/AskForGroups').then((module) => module.AskForGroups);

/** Experiment groups load late: the first screen uses those of the last start. */
export const ExperimentGroups = () =>
  connectionTo('statsig') === 'vendor' ? <DrawnLater load={loadGroups} /> : null;
