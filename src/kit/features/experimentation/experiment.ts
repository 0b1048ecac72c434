export interface ExperimentVariation {
  key: string;
  selected: boolean;
}

export interface Experiment {
  id: string;
  /** Experiment name, by which it is searched and submitted. */
  key: string;
  enabled?: boolean;
  variations: readonly ExperimentVariation[];
}

/** What somebody chose for one experiment. */
export interface ForcedExperiment {
  enabled: boolean;
  /** The key of the variation, empty without one. */
  variation: string;
  experimentKey: string;
}
