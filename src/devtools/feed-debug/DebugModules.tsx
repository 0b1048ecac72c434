import { selectModules } from '@/state/slices/feedDebug';
import { useAppSelector } from '@/state/store';
import { DataRow } from './DataRow';

/** The parts of the feed that have a title of their own. */
export const DebugModules = () =>
  useAppSelector(selectModules).map(({ moduleId, title, moduleType }) => (
    <DataRow key={moduleId} label={title || moduleId} value={moduleType ?? ''} />
  ));
