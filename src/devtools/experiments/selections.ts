import type { StatsigExperimentFragment } from '@/graphql/generated/experiments';

export type Experiment = StatsigExperimentFragment;

/** Whether an experiment is forced, and into which of its groups. */
export interface ExperimentSelection {
  experimentId: string;
  idType: string;
  isForced: boolean;
  selectedVariant?: string;
}

export type Selections = Readonly<Record<string, ExperimentSelection>>;

export const currentVariant = ({ groups }: Experiment) => groups?.find(({ selected }) => selected)?.name;

export const buildSelections = (experiments: readonly Experiment[], isForced: boolean): Selections =>
  Object.fromEntries(
    experiments.map((experiment) => {
      const { experimentId, idType } = experiment;
      return [experimentId, { experimentId, idType, isForced, selectedVariant: currentVariant(experiment) }];
    }),
  );

/** The changes that the server doesn't know yet. */
export const pendingOverrides = (initial: Selections, changes: Selections) =>
  Object.values(changes).filter(({ experimentId, isForced, selectedVariant }) => {
    const before = initial[experimentId];
    return isForced !== before?.isForced || (isForced && selectedVariant !== before.selectedVariant);
  });

/** Forced or no longer forced. The first group stands in where nobody is in one yet. */
export function toggleForced(selection: ExperimentSelection, { groups }: Experiment): ExperimentSelection {
  const isForced = !selection.isForced;
  return {
    ...selection,
    isForced,
    selectedVariant: selection.selectedVariant ?? (isForced ? groups?.[0]?.name : undefined),
  };
}
