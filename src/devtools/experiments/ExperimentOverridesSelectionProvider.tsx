import { type PropsWithChildren, useState } from 'react';
import { useGetAllStatsigExperimentsQuery } from '@/graphql/generated/experiments';
import { logError } from '@/platform/debugLog';
import { Alert } from '@/platform/screen/alert';
import { refreshExperimentUser } from '@/state/refreshExperimentUser';
import { ExperimentOverridesSelectionContext } from './ExperimentOverridesSelectionContext';
import { ExperimentsOverlay } from './ExperimentsOverlay';
import { buildSelections, type Experiment, pendingOverrides, type Selections } from './selections';
import { useSendOverride } from './useSendOverride';

/** Milliseconds that the experiment service may need to act on a change. */
const SERVICE_CATCHES_UP_WITHIN = 10_000;

const pause = (duration: number) => new Promise((resolve) => setTimeout(resolve, duration));

const inOrder = (experiments: readonly (Experiment | null)[] | null | undefined): Experiment[] =>
  (experiments ?? [])
    .flatMap((experiment) => experiment ?? [])
    .sort((a, b) => a.experimentId.localeCompare(b.experimentId));

/** Collects what a developer changes about experiments, and applies it all at once. */
export function ExperimentOverridesSelectionProvider({ children }: PropsWithChildren) {
  const { data, loading, refetch } = useGetAllStatsigExperimentsQuery({ fetchPolicy: 'cache-and-network' });
  const [changes, setChanges] = useState<Selections>({});
  const [phase, setPhase] = useState<'sending' | 'waiting'>();

  const forcedExperiments = inOrder(data?.statsigExperimentationList?.forcedExperiments);
  const experiments = inOrder(data?.statsigExperimentationList?.experiments);
  const initial = { ...buildSelections(forcedExperiments, true), ...buildSelections(experiments, false) };
  const pending = pendingOverrides(initial, changes);
  const sendOverride = useSendOverride(initial);

  async function commitOverrides() {
    const log = (error: unknown) => logError(error, 'Experiments');
    setPhase('sending');
    const results = await Promise.allSettled(pending.map(sendOverride));
    const refused = results.filter((result) => result.status === 'rejected');
    for (const { reason } of refused) log(reason);
    // Changes that the service has taken are in force, whatever became of the others.
    if (refused.length < results.length) {
      setPhase('waiting');
      await pause(SERVICE_CATCHES_UP_WITHIN);
      await refetch().catch(log);
      refreshExperimentUser().catch(log);
    }
    setPhase(undefined);
    if (refused.length > 0) {
      Alert.alert('Not everything was applied', 'Your changes are still here. Please try again.');
    }
  }

  return (
    <ExperimentOverridesSelectionContext
      value={{
        experimentsLoading: loading,
        applyingOverrides: phase !== undefined,
        forcedExperiments,
        experiments,
        selections: { ...initial, ...changes },
        setSelection: (selection) =>
          setChanges((current) => ({ ...current, [selection.experimentId]: selection })),
        numberOfOverrides: pending.length,
        commitOverrides,
      }}
    >
      {children}
      {phase && <ExperimentsOverlay waitingForStatSigRefetch={phase === 'waiting'} />}
    </ExperimentOverridesSelectionContext>
  );
}
