import { useRequiredRouteParams } from '@/navigation/useRouteParams';
import { RoutedDialog, type RoutedDialogProps } from './RoutedDialog';

/** Any code asks a question by opening this screen's route with the dialog's props. */
export function AffirmRejectDialogScreen() {
  const dialog = useRequiredRouteParams<RoutedDialogProps>('title', 'affirmText');
  return dialog && <RoutedDialog {...dialog} />;
}
