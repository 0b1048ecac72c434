import { usePresentError } from '@/frame/usePresentError';
import { useSetStatusModal } from '@/kit/native/status/useSetStatusModal';

interface StatusAction {
  running: string;
  done: string;
  action: () => Promise<unknown>;
}

/** Shows over the whole screen that something runs and that it is done, or why it failed. Answers whether it worked. */
export function useStatusAction() {
  const openStatusModal = useSetStatusModal();
  const presentError = usePresentError();
  return async ({ running, done, action }: StatusAction): Promise<boolean> => {
    const status = openStatusModal(running);
    try {
      await action();
    } catch (error) {
      status.resetStatusModal();
      presentError({ error });
      return false;
    }
    status.setStatusModalSuccess(done);
    return true;
  };
}
