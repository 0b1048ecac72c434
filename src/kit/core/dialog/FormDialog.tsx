import type { FormikValues } from 'formik';
import type { Ref } from 'react';
import type { ViewInstance } from 'react-native';
import { useIsMobile } from '../hooks/useMediaQuery';
import { Dialog } from './Dialog';
import { DialogFormPage, type DialogFormPageProps } from './DialogFormPage';

export interface FormDialogProps<Values extends FormikValues> extends DialogFormPageProps<Values> {
  open: boolean;
  ref?: Ref<ViewInstance>;
}

/** A dialog with a single form. A press beside it doesn't take away what was typed. */
export const FormDialog = <Values extends FormikValues>({ open, ref, ...page }: FormDialogProps<Values>) => (
  <Dialog
    ref={ref}
    variant="drawer"
    gutterTop={false}
    fullScreen={useIsMobile()}
    disableBackdropClick
    open={open}
    onClose={page.onClose}
    aria-labelledby={page.titleId}
    testId={page.testId}
  >
    <DialogFormPage {...page} />
  </Dialog>
);
