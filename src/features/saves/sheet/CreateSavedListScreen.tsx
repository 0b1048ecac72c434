import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import { useScreenParams } from '@/navigation/useScreenParams';
import { SavedListSheet } from './SavedListSheet';

/** A sheet with the form for a new list of saved items. */
export function CreateSavedListScreen() {
  const params = useScreenParams(LDNavigableRoute.CreateSavedListScreen, 'logButtonEvent', 'logDialogEvent');
  if (!params) return null;
  const { handleLeftButtonClick, ...form } = params;
  return <SavedListSheet name="createSavedListScreen" form={form} onClosePress={handleLeftButtonClick} />;
}
