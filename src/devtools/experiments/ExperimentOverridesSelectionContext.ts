import { createContext, useContext } from 'react';
import type { Experiment, ExperimentSelection, Selections } from './selections';

interface ExperimentOverridesSelection {
  experimentsLoading: boolean;
  applyingOverrides: boolean;
  forcedExperiments: readonly Experiment[];
  experiments: readonly Experiment[];
  selections: Selections;
  setSelection: (selection: ExperimentSelection) => void;
  /** How many changes wait to be applied. */
  numberOfOverrides: number;
  commitOverrides: () => Promise<void>;
}

export const ExperimentOverridesSelectionContext = createContext<ExperimentOverridesSelection>({
  experimentsLoading: false,
  applyingOverrides: false,
  forcedExperiments: [],
  experiments: [],
  selections: {},
  setSelection: () => undefined,
  numberOfOverrides: 0,
  commitOverrides: async () => undefined,
});

export const useExperimentOverridesSelection = () => useContext(ExperimentOverridesSelectionContext);
