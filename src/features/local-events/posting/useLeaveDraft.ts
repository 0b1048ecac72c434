import { useAndroidBackButton } from '@/frame/useAndroidBackButton';
import { useConfirmationDialogIfNeeded } from '@/kit/core/dialog/useConfirmationDialogIfNeeded';
import { useCloseScreen } from '@/navigation/useCloseScreen';

interface Draft {
  /** Says in the question before leaving what would be lost. */
  description: string;
  hasChanged: boolean;
}

/** The way back from a screen with a draft of its own, also by the phone's back key. */
export function useLeaveDraft(draft: Draft) {
  const closeScreen = useCloseScreen();
  const { openConfirmationDialogIfNeeded } = useConfirmationDialogIfNeeded();
  const leave = () => openConfirmationDialogIfNeeded({ ...draft, onConfirm: () => closeScreen() });
  useAndroidBackButton(() => {
    leave();
    return true;
  });
  return leave;
}
