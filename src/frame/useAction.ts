import { isApolloError } from '@/data/errors/toClientError';
import { useSingleAction } from '@/kit/core/hooks/useSingleAction';
import { LDCommonNavs } from '@/navigation/LDCommonNavs';
import { logError } from '@/platform/debugLog';

/**
 * For what a press asks of the server: one press at a time, and whoever pressed reads why it failed. `loading` is for
 * the button. What shows the success belongs to the end of `action`.
 */
export const useAction = <A extends unknown[]>(action: (...args: A) => Promise<unknown>) =>
  useSingleAction(async (...args: A) => {
    try {
      await action(...args);
    } catch (error) {
      // Failed requests are logged by the client already.
      if (!isApolloError(error)) logError(error, 'Action');
      LDCommonNavs.presentError({ error });
    }
  });
