import { type ExperimentName, type Experiments, experiments, type GateName, gates } from './experiments';
import { localExperiments, localGates } from './localExperiments';

export type ReadOptions = {
  /** Reads without counting the person as one who has met the experiment. */
  disableExposureLog?: boolean;
};

export type Experiment<Name extends ExperimentName> = {
  value: Experiments[Name];
  get: <Parameter extends keyof Experiments[Name]>(parameter: Parameter) => Experiments[Name][Parameter];
};

export type ExperimentClient = {
  loadingStatus: 'Loading' | 'Ready';
  getExperiment: <Name extends ExperimentName>(name: Name, options?: ReadOptions) => Experiment<Name>;
  checkGate: (name: GateName, options?: ReadOptions) => boolean;
};

/** No service assigns groups in this build: everybody is in those of the local backend. */
export const experimentClient: ExperimentClient = {
  loadingStatus: 'Ready',
  getExperiment: (name) => {
    const value = { ...experiments[name], ...localExperiments[name] };
    return { value, get: (parameter) => value[parameter] };
  },
  checkGate: (name) => localGates[name] ?? gates[name],
};
