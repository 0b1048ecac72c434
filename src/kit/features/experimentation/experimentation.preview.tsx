import { useState } from 'react';
import { Button } from '@/kit/core/Button';
import { ExperimentationDialog } from './ExperimentationDialog';
import type { Experiment } from './experiment';

const buttonLabel = 'Experiments';

const toVariations = (keys: readonly string[], chosen?: string) =>
  keys.map((key) => ({ key, selected: key === chosen }));

const everyExperiment: readonly Experiment[] = [
  { id: '1', key: 'home_tile_size', enabled: true, variations: toVariations(['control', 'large'], 'large') },
  { id: '2', key: 'search_by_photo', variations: toVariations(['control', 'button', 'banner'], 'control') },
  { id: '3', key: 'saved_items_reminder_after_a_price_was_reduced', variations: toVariations(['on', 'off']) },
  { id: '4', key: 'new_chat', variations: [] },
];

function Experiments() {
  const [open, setOpen] = useState(false);
  const [experiments, setExperiments] = useState(everyExperiment);
  return (
    <>
      <Button onClick={() => setOpen(true)}>{buttonLabel}</Button>
      <ExperimentationDialog
        open={open}
        onClose={() => setOpen(false)}
        forcedExperiments={experiments.filter(({ enabled }) => enabled)}
        experiments={experiments.filter(({ enabled }) => !enabled)}
        onSubmit={({ experimentKey, enabled, variation }) =>
          setExperiments(
            experiments.map((experiment) => {
              if (experiment.key !== experimentKey) return experiment;
              const keys = experiment.variations.map(({ key }) => key);
              return { ...experiment, enabled, variations: toVariations(keys, variation) };
            }),
          )
        }
      />
    </>
  );
}

export const preview = { title: 'Experiments', Component: Experiments };
