import type { ReactNode } from 'react';
import { DialogActions } from './DialogActions';
import { DialogContent } from './DialogContent';
import { DialogHeader } from './DialogHeader';

export interface DialogPageProps {
  title: string;
  /** Id of the title, which ends in "-dialog-title". The dialog names itself by it. */
  titleId: string;
  onBack?: () => void;
  onClose?: () => void;
  /** The buttons at the foot. */
  actions?: ReactNode;
  scrollable?: boolean;
  testId?: string;
  contentTestId?: string;
  children: ReactNode;
}

/** All that stands in a dialog, or in one of several pages that take turns in it. */
export const DialogPage = ({
  title,
  titleId,
  onBack,
  onClose,
  actions,
  scrollable,
  testId,
  contentTestId,
  children,
}: DialogPageProps) => (
  <>
    <DialogHeader
      title={title}
      DialogTitleProps={{ id: titleId }}
      backAction={onBack && { onClick: onBack }}
      closeAction={onClose && { onClick: onClose }}
      testId={testId && `${testId}DialogHeader`}
    />
    <DialogContent scrollable={scrollable} testId={contentTestId}>
      {children}
    </DialogContent>
    {actions && <DialogActions>{actions}</DialogActions>}
  </>
);
