import { Config } from '@/platform/bundle/buildConfig';
import { createListeners } from '@/platform/createListeners';
import { connectionTo } from '@/platform/services/connectionTo';
import { experimentStorage } from '@/platform/storage/fastStore';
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

type GroupValues = { [Name in ExperimentName]?: Partial<Experiments[Name]> };

/** What a person's groups have otherwise than people outside of all experiments. */
export type Groups = { experiments: GroupValues; gates: { [Name in GateName]?: boolean } };

const FORCED_VALUES = 'forcedValues';
const GROUPS = 'groups';

function load<Value>(key: string): Value | undefined {
  try {
    return JSON.parse(experimentStorage.getString(key) ?? 'null') ?? undefined;
  } catch {
    return undefined;
  }
}

let forced: GroupValues = (Config.SHOW_DEVELOPER_MENU === 'true' && load(FORCED_VALUES)) || {};

/** What is ready to be used beside a local backend, unless the service says otherwise. */
const usual: Groups = Config.LOCAL_BACKEND_URL
  ? { experiments: localExperiments, gates: localGates }
  : { experiments: {}, gates: {} };

/** Groups of the last start hold until the experiment service has answered; nobody waits for it twice. */
let groups = connectionTo('statsig') === 'vendor' ? load<Groups>(GROUPS) : usual;

const met = new Set<ExperimentName>();
let tellExposure: (name: ExperimentName) => void = () => undefined;

/** Tells each experiment that the person has met, also those from before; the service counts them in. */
export function onExposure(listener: (name: ExperimentName) => void) {
  tellExposure = listener;
  met.forEach(listener);
}

function countIn(name: ExperimentName) {
  if (met.has(name)) return;
  met.add(name);
  tellExposure(name);
}

/** New functions for every change: what was read by the old ones is remembered. */
const createReaders = (): Pick<ExperimentClient, 'getExperiment' | 'checkGate'> => ({
  getExperiment: (name, { disableExposureLog } = {}) => {
    if (!disableExposureLog) countIn(name);
    const value = {
      ...experiments[name],
      ...usual.experiments[name],
      ...groups?.experiments[name],
      ...forced[name],
    };
    return { value, get: (parameter) => value[parameter] };
  },
  checkGate: (name) => groups?.gates[name] ?? usual.gates[name] ?? gates[name],
});

/** Answers by the groups that the experiment service has put the person into. */
export const experimentClient: ExperimentClient = {
  loadingStatus: groups ? 'Ready' : 'Loading',
  ...createReaders(),
};

const changes = createListeners();

export const onExperimentsChange = changes.add;

function update() {
  Object.assign(experimentClient, createReaders());
  changes.tell();
}

/** From now on, also after a restart, these values go before all others. */
export function forceExperiments(values: GroupValues) {
  const text = JSON.stringify(values);
  if (text === JSON.stringify(forced)) return;
  forced = values;
  experimentStorage.set(FORCED_VALUES, text);
  update();
}

/** What the service has answered; nothing if it couldn't be reached, which ends the loading as well. */
export function setGroups(answer: Groups | undefined) {
  const before = JSON.stringify(groups);
  groups = answer ?? groups ?? usual;
  experimentClient.loadingStatus = 'Ready';
  met.clear();
  if (answer) experimentStorage.set(GROUPS, JSON.stringify(answer));
  if (JSON.stringify(groups) !== before) update();
}
