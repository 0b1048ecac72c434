import { isApolloError } from '@/data/errors/toClientError';
import { useSingleAction } from '@/kit/core/hooks/useSingleAction';
import { logError } from '@/platform/debugLog';
import { usePresentError } from './usePresentError';

/**
 * For what a press asks of the server: one press at a time, and whoever pressed reads why it failed. `loading` is for
 * the button. What shows the success belongs to the end of `action`.
 */
export function useAction<A extends unknown[]>(action: (...args: A) => Promise<unknown>) {
  const presentError = usePresentError();
  return useSingleAction(async (...args: A) => {
    try {
      await action(...args);
    } catch (error) {
      // Failed requests are logged by the client already.
      if (!isApolloError(error)) logError(error, 'Action');
      presentError({ error });
    }
  });
}
