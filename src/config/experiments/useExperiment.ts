import { useEffect, useSyncExternalStore } from 'react';
import { experimentClient, onExperimentsChange, type ReadOptions } from './experimentClient';
import type { ExperimentName, GateName } from './experiments';

export function useStatsigClient() {
  // `getExperiment` is another function once a developer has been put into another group.
  const getExperiment = useSyncExternalStore(onExperimentsChange, () => experimentClient.getExperiment);
  return { client: experimentClient, getExperiment, checkGate: experimentClient.checkGate };
}

/** The person's values of an experiment. */
export const useExperiment = <Name extends ExperimentName>(name: Name, options?: ReadOptions) =>
  useStatsigClient().getExperiment(name, options);

export const useFeatureGate = (name: GateName, options?: ReadOptions) => ({
  value: useStatsigClient().checkGate(name, options),
});

/** Counts the person in only while the condition holds, say once they could see the difference. */
export function useManuallyLogExposureEffect<Name extends ExperimentName>(condition: boolean, name: Name) {
  const { getExperiment } = useStatsigClient();
  useEffect(() => {
    if (condition) getExperiment(name);
  }, [condition, name, getExperiment]);
  return { config: getExperiment(name, { disableExposureLog: true }) };
}
