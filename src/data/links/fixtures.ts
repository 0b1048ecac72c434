import type { GraphQLFormattedError } from 'graphql';
import { getWebsiteUrl } from '@/config/environment';
import { deepMerge } from '@/state/deepMerge';
import { loadEnvironment } from '@/state/environment';
import type { LDException } from '../errors/LDException';
import { toServerError } from '../errors/toServerError';

/** A sample with which developers look at the error views. */
export const createGraphQLErrorFixture = (overrides: object = {}): GraphQLFormattedError =>
  deepMerge<GraphQLFormattedError>(
    {
      message: 'This is a graphql error message',
      path: [],
      extensions: {
        code: 'INTERNAL_SERVER_ERROR',
        exception: { stacktrace: ['Some unknown error'] },
      },
    },
    overrides,
  );

export const createLDExceptionFixture = (overrides: Partial<LDException> = {}) =>
  deepMerge<LDException>(
    {
      title: 'Verify your phone to continue',
      code: '10019',
      message: 'Before you can send a message, please verify your mobile number.',
      httpStatusCode: 400,
      dismissible: true,
      actions: [
        {
          label: 'Verify phone',
          actionPath: '/accounts/verify/phone?challengeId=forcePhoneChallengeId',
        },
      ],
    },
    overrides,
  );

/** The sample error as the server sends it. */
export function createGraphQLErrorFixtureFromLDException(
  exception: LDException = createLDExceptionFixture(),
  overrides: object = {},
) {
  const details = {
    error: {
      help_url: `${getWebsiteUrl(loadEnvironment())}/help/single-sign-on`,
      context: { layout: { severity: 30, type: 'default' }, name: 'phone_verify' },
    },
  };
  const originalError = deepMerge(deepMerge(toServerError(exception), details), overrides);
  return createGraphQLErrorFixture({ extensions: { exception: { originalError } } });
}
