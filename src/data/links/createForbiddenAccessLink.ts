import { ErrorLink } from '@apollo/client/link/error';
import { getServerError } from '../errors/serverError';
import { toClientError } from '../errors/toClientError';
import type { ForbiddenError } from '../errors/useForbiddenError';

const BLOCKED = 1020;

/** Reports that the server refuses to serve the app. The request fails all the same. */
export const createForbiddenAccessLink = (onForbidden: (error: ForbiddenError) => void) =>
  new ErrorLink(({ error }) => {
    const [first] = toClientError(error)?.graphQLErrors ?? [];
    if (first?.extensions?.code !== BLOCKED) return;
    const { title, description, error_code: errorCode, context } = getServerError(first)?.error ?? {};
    onForbidden({
      title: title ?? undefined,
      description: description ?? undefined,
      errorCode: errorCode ?? undefined,
      actions: context?.actions?.map(({ label, action_path: actionPath }) => ({ label, actionPath })) ?? [],
    });
  });
