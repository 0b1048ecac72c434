import { Portal } from '@gorhom/portal';
import { PortalHostName } from '../PortalHostName';
import { type Status, StatusOverlay } from './StatusOverlay';

export interface StatusModalProps {
  open: boolean;
  title: string;
  variant: Status;
  testId?: string;
}

/** Floats above all screens; for an action's progress and outcome see `useSetStatusModal`. */
export const StatusModal = ({ open, title, variant, testId }: StatusModalProps) =>
  open && (
    <Portal hostName={PortalHostName.StatusModal}>
      <StatusOverlay status={variant} title={title} testId={testId} />
    </Portal>
  );
