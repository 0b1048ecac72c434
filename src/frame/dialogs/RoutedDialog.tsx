import {
  LDAffirmRejectDialog,
  type LDAffirmRejectDialogProps,
} from '@/kit/native/dialog/LDAffirmRejectDialog';
import { useAndroidBackButton } from '../useAndroidBackButton';
import { useAnswerDialog } from './useAnswerDialog';

export interface RoutedDialogProps extends Omit<LDAffirmRejectDialogProps, 'onAffirm'> {
  onAffirm?: () => void;
  /** False for a second button that does something and lets the question stand. */
  dismissOnReject?: boolean;
}

/** A question on a route of its own. The answer comes when the dialog has closed; the back key says no. */
export function RoutedDialog({ onAffirm, onReject, dismissOnReject = true, ...texts }: RoutedDialogProps) {
  const answer = useAnswerDialog();
  useAndroidBackButton(() => {
    answer(dismissOnReject ? onReject : undefined);
    return true;
  });
  return (
    <LDAffirmRejectDialog
      {...texts}
      onAffirm={() => answer(onAffirm)}
      onReject={dismissOnReject ? () => answer(onReject) : onReject}
    />
  );
}
