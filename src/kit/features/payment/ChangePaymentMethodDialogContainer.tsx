import { DialogPage, type DialogPageProps } from '@/kit/core/dialog/DialogPage';

export const TITLE_ID = 'change-payment-method-dialog-title';

/** What stands around each page of the dialog. */
export const ChangePaymentMethodDialogContainer = (props: Omit<DialogPageProps, 'titleId'>) => (
  <DialogPage {...props} titleId={TITLE_ID} contentTestId={props.testId} />
);
