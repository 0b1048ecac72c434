import { Config } from '@/platform/buildConfig';
import { createListeners } from '@/platform/createListeners';
import { experimentStorage } from '@/platform/fastStore';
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

type ForcedValues = { [Name in ExperimentName]?: Partial<Experiments[Name]> };

const readWith =
  (forced: ForcedValues): ExperimentClient['getExperiment'] =>
  (name) => {
    const value = { ...experiments[name], ...localExperiments[name], ...forced[name] };
    return { value, get: (parameter) => value[parameter] };
  };

const FORCED_VALUES = 'forcedValues';

function loadForcedValues(): ForcedValues {
  const text = Config.SHOW_DEVELOPER_MENU === 'true' && experimentStorage.getString(FORCED_VALUES);
  try {
    return text ? JSON.parse(text) : {};
  } catch {
    return {};
  }
}

const valuesAtStart = loadForcedValues();
let forcedText = JSON.stringify(valuesAtStart);

/**
 * No service assigns groups in this build: everybody is in those of the local backend, but for what developers have
 * been put into.
 */
export const experimentClient: ExperimentClient = {
  loadingStatus: 'Ready',
  getExperiment: readWith(valuesAtStart),
  checkGate: (name) => localGates[name] ?? gates[name],
};

const changes = createListeners();

export const onExperimentsChange = changes.add;

/** From now on, also after a restart, these values go before all others. */
export function forceExperiments(values: ForcedValues) {
  const text = JSON.stringify(values);
  if (text === forcedText) return;
  forcedText = text;
  experimentStorage.set(FORCED_VALUES, text);
  experimentClient.getExperiment = readWith(values);
  changes.tell();
}
