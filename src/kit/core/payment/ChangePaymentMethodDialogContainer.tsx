import type { ReactNode } from 'react';
import { DialogActions } from '../dialog/DialogActions';
import { DialogContent } from '../dialog/DialogContent';
import { DialogHeader } from '../dialog/DialogHeader';

export const TITLE_ID = 'change-payment-method-title';

interface ChangePaymentMethodDialogContainerProps {
  title: string;
  onBack?: () => void;
  onClose?: () => void;
  actions?: ReactNode;
  scrollable?: boolean;
  testId?: string;
  children: ReactNode;
}

/** What stands around each page of the dialog. */
export const ChangePaymentMethodDialogContainer = ({
  title,
  onBack,
  onClose,
  actions,
  scrollable,
  testId,
  children,
}: ChangePaymentMethodDialogContainerProps) => (
  <>
    <DialogHeader
      title={title}
      DialogTitleProps={{ id: TITLE_ID }}
      backAction={onBack && { onClick: onBack }}
      closeAction={onClose && { onClick: onClose }}
      testId={testId && `${testId}DialogHeader`}
    />
    <DialogContent scrollable={scrollable} testId={testId}>
      {children}
    </DialogContent>
    {actions && <DialogActions>{actions}</DialogActions>}
  </>
);
