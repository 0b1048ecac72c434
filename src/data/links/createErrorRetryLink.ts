import { CombinedGraphQLErrors } from '@apollo/client/errors';
import { ApolloLink } from '@apollo/client/link';
import { catchError, defer, map, of, retry, throwError } from 'rxjs';
import { AUTH_ERROR_CODE, CAPTCHA_REQUIRED } from '../errors/errorCodes';
import { GraphGQLErrorParser } from '../errors/GraphGQLErrorParser';
import { toClientError } from '../errors/toClientError';
import { pauseBeforeRepeat } from './createRetryLink';

/** Error codes for which a repeat is useless: the server would say the same, or ask for the same proof. */
const finalCodes = new Set<unknown>([
  '401',
  '403',
  '404',
  '410',
  '1020',
  'UNAUTHORIZED',
  'UNAUTHENTICATED',
  'FORBIDDEN',
  CAPTCHA_REQUIRED,
  AUTH_ERROR_CODE.OTP_CHALLENGE,
  AUTH_ERROR_CODE.MFA_REQUIRED,
  AUTH_ERROR_CODE.EMAIL_VERIFICATION_REQUIRED,
]);

function isWorthRepeating(error: unknown) {
  const errors = toClientError(error)?.graphQLErrors ?? [];
  const codes = [
    GraphGQLErrorParser(error).code,
    ...errors.map(({ extensions }) => String(extensions?.code)),
  ];
  return errors.length > 0 && !codes.some((code) => finalCodes.has(code));
}

/** Repeats a query that was answered with errors, if its caller asks for it. */
export const createErrorRetryLink = () =>
  new ApolloLink((operation, forward) => {
    const { maxConnectionRetries = 0, shouldRetryGraphqlErrors } = operation.getContext().httpOptions ?? {};
    if (!shouldRetryGraphqlErrors || operation.operationType !== 'query') return forward(operation);
    return defer(() => forward(operation)).pipe(
      map((result) => {
        if (result.errors?.length) throw new CombinedGraphQLErrors(result);
        return result;
      }),
      retry({
        count: maxConnectionRetries,
        delay: (error, attempt) =>
          isWorthRepeating(error) ? pauseBeforeRepeat(attempt) : throwError(() => error),
      }),
      catchError((error) => {
        if (!CombinedGraphQLErrors.is(error)) return throwError(() => error);
        const { data, errors, extensions } = error;
        return of({ data, errors, extensions });
      }),
    );
  });
