import { CombinedGraphQLErrors } from '@apollo/client/errors';
import type { LDException } from './LDException';
import { toServerError } from './toServerError';

/** For a failure found on the device that is to look like one that the server described. */
export const createLocalApolloError = (exception: LDException, httpStatusCode: number) =>
  new CombinedGraphQLErrors({
    errors: [
      {
        message: exception.message ?? '',
        extensions: { exception: { originalError: toServerError({ ...exception, httpStatusCode }) } },
      },
    ],
  });
