import { type Ref, useState } from 'react';
import type { ViewInstance } from 'react-native';
import { Dialog } from '@/kit/core/dialog/Dialog';
import { useIsMobile } from '@/kit/core/hooks/useMediaQuery';
import { ExperimentationDetail } from './ExperimentationDetail';
import { ExperimentationList, type ExperimentationListProps } from './ExperimentationList';
import type { Experiment, ForcedExperiment } from './experiment';

interface ExperimentationDialogProps extends Omit<ExperimentationListProps, 'onExperimentClicked'> {
  open: boolean;
  onSubmit: (values: ForcedExperiment) => void;
  ref?: Ref<ViewInstance>;
}

/** Looks through experiments and changes them one by one. The owner closes it and keeps what was chosen. */
export function ExperimentationDialog({ open, onSubmit, ref, ...list }: ExperimentationDialogProps) {
  const isMobile = useIsMobile();
  const [experiment, setExperiment] = useState<Experiment>();
  const showList = () => setExperiment(undefined);
  const { testId, onClose } = list;
  return (
    <Dialog
      ref={ref}
      open={open}
      onClose={onClose}
      variant="drawer"
      fullScreen={isMobile}
      gutterTop={false}
      aria-labelledby="experimentation-dialog-title"
      testId={testId}
      cx={!isMobile && { height: '60%' }}
    >
      {experiment ? (
        <ExperimentationDetail
          experiment={experiment}
          onClose={showList}
          onSubmit={(values) => {
            showList();
            onSubmit(values);
          }}
          testId={testId}
        />
      ) : (
        <ExperimentationList {...list} onExperimentClicked={setExperiment} />
      )}
    </Dialog>
  );
}
