import { type ExperimentName, type Experiments, experiments } from '@/config/experiments/experiments';
import { localExperiments } from '@/config/experiments/localExperiments';

type Values = Partial<Experiments[ExperimentName]>;

export interface Experiment {
  id: string;
  idType: 'userID' | 'deviceID';
  status: 'active' | 'setup' | 'decision_made';
  /** What the app reads in each group. */
  groups: Readonly<Record<string, Values>>;
  /** The group of everybody who hasn't been put into another. */
  usualGroup: string;
}

const CONTROL = 'Control';
const TEST = 'Test';

/** Experiments about selling, chats and membership are only met by people who are signed in. */
const needsPerson = /^(sell|premium|comms|loop_chat|autos)_/;

/** Switches the other way round, which shows what an experiment is about. */
const flipSwitches = (values: object): Values =>
  Object.fromEntries(
    Object.entries(values).flatMap(([name, value]) => (typeof value === 'boolean' ? [[name, !value]] : [])),
  );

function describe(id: ExperimentName): Experiment {
  const control: Values = experiments[id];
  const local: Values | undefined = localExperiments[id];
  const isDecided = Object.values(control).includes(true);
  return {
    id,
    idType: needsPerson.test(id) ? 'userID' : 'deviceID',
    status: local ? 'active' : isDecided ? 'decision_made' : 'setup',
    groups: { [CONTROL]: control, [TEST]: local ?? flipSwitches(control) },
    usualGroup: local ? TEST : CONTROL,
  };
}

const isExperimentName = (name: string): name is ExperimentName => name in experiments;

/** Experiments that the app reads, apart from those that hold nothing but numbers and texts. */
export const knownExperiments: readonly Experiment[] = Object.keys(experiments)
  .filter(isExperimentName)
  .map(describe)
  .filter(({ groups }) => Object.keys(groups[TEST] ?? {}).length > 0);
