import type { Ref } from 'react';
import type { ViewInstance } from 'react-native';
import { Dialog } from '@/kit/core/dialog/Dialog';
import { LOCATION_DIALOG_TITLE_ID, LocationErrorPage } from './LocationErrorPage';

interface LocationDialogErrorProps {
  open: boolean;
  onClose: () => void;
  testId?: string;
  ref?: Ref<ViewInstance>;
}

/** Takes the place of a dialog that asked for the device's location in vain. */
export const LocationDialogError = ({ open, onClose, testId, ref }: LocationDialogErrorProps) => (
  <Dialog ref={ref} open={open} onClose={onClose} aria-labelledby={LOCATION_DIALOG_TITLE_ID} testId={testId}>
    <LocationErrorPage onClose={onClose} testId={testId} />
  </Dialog>
);
