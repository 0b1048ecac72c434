import type { Ref } from 'react';
import type { ViewInstance } from 'react-native';
import { Dialog } from '../dialog/Dialog';
import { DialogContent } from '../dialog/DialogContent';
import { DialogHeader } from '../dialog/DialogHeader';
import { FilterSelection, type FilterSelectionProps } from './FilterSelection';

export interface SingleFilterDialogProps extends Omit<FilterSelectionProps, 'titleId' | 'cx' | 'ref'> {
  open: boolean;
  onClose: () => void;
  /** Id of the title, which ends in "-dialog-title". */
  titleId: string;
  ref?: Ref<ViewInstance>;
}

/** The options of one filter. Each choice counts at once. */
export const SingleFilterDialog = ({ open, onClose, ref, testId, ...selection }: SingleFilterDialogProps) => (
  <Dialog
    ref={ref}
    variant="drawer"
    open={open}
    onClose={onClose}
    aria-labelledby={selection.titleId}
    testId={testId}
  >
    <DialogHeader
      title={selection.name}
      DialogTitleProps={{ id: selection.titleId }}
      closeAction={{ onClick: onClose, placement: 'left' }}
      testId={testId && `${testId}DialogHeader`}
    />
    <DialogContent scrollable>
      <FilterSelection {...selection} testId={testId && `${testId}FilterSelection`} />
    </DialogContent>
  </Dialog>
);
