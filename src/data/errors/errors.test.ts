import { CombinedGraphQLErrors } from '@apollo/client/errors';
import { createGraphQLErrorFixtureFromLDException, createLDExceptionFixture } from '../links/fixtures';
import { createLocalApolloError } from './createLocalApolloError';
import { ErrorType, getErrorType, isConnectionError, setErrorType } from './ErrorType';
import { GraphGQLErrorParser, transformApolloError } from './GraphGQLErrorParser';
import { toClientError } from './toClientError';

const lostConnection = Object.assign(new Error('Network request failed'), { errorType: 'connection' });
const serverDown = Object.assign(new Error('502'), { errorType: 'status', statusCode: 502 });
const refused = new CombinedGraphQLErrors({ errors: [{ message: 'No', extensions: { code: 403 } }] });

test('an exception comes back from the wire as it was sent', () => {
  const exception = createLDExceptionFixture({
    challengeId: 'challenge-1',
    icon: { url: 'https://lindora.test/icon.png', visible: true },
  });
  const graphQLErrors = [createGraphQLErrorFixtureFromLDException(exception)];
  expect(GraphGQLErrorParser({ graphQLErrors })).toEqual(exception);
  const { title, message, icon, dismissible, actions } = exception;
  expect(transformApolloError({ graphQLErrors })).toEqual({ title, message, icon, dismissible, actions });
});

test.each([
  ['no error', undefined, {}],
  ['an error without details', new Error('x is not a function'), {}],
  ['a message for developers', { graphQLErrors: [{ message: 'Cannot read "id" of null' }] }, {}],
  ['a code alone', refused, { code: '403' }],
  [
    'a title alone',
    {
      graphQLErrors: [
        { message: 'Too short', extensions: { exception: { originalError: { error: { title: 'Name' } } } } },
      ],
    },
    { title: 'Name', message: 'Too short' },
  ],
  [
    'a failure found on the device',
    createLocalApolloError({ title: 'Wrong code', message: 'Try again.' }, 400),
    { title: 'Wrong code', message: 'Try again.', httpStatusCode: 400, actions: [] },
  ],
])('%s reads as what the user may know', (_, error, exception) => {
  expect(GraphGQLErrorParser(error)).toEqual(exception);
});

test.each([
  ['nothing', undefined, undefined, false],
  ['a thrown error', new Error('x is not a function'), ErrorType.ERROR, false],
  ['an error without errors', { graphQLErrors: [] }, ErrorType.ERROR, false],
  ['a refusal', refused, ErrorType.GRAPHQL_ERROR, false],
  ['a server that is down', serverDown, ErrorType.NETWORK_ERROR, false],
  ['a lost connection', lostConnection, ErrorType.NETWORK_ERROR, true],
  ['both', { ...toClientError(refused), networkError: lostConnection }, ErrorType.NETWORK_ERROR, true],
])('%s is of its kind, also as a copy', (_, error, type, isConnectionLost) => {
  const copy = toClientError(error) && JSON.parse(JSON.stringify(toClientError(error)));
  expect([error, copy ?? error].map(getErrorType)).toEqual([type, type]);
  expect([error, copy ?? error].map(isConnectionError)).toEqual([isConnectionLost, isConnectionLost]);
});

test('a kind once given stays, and what cannot carry one is let be', () => {
  const error = new Error('Drawing failed');
  setErrorType(error, ErrorType.ERROR_BOUNDARY);
  expect(getErrorType(error)).toBe(ErrorType.ERROR_BOUNDARY);
  for (const thrown of ['a text', Object.freeze({ message: 'frozen' }), null]) {
    expect(() => setErrorType(thrown, ErrorType.ERROR_BOUNDARY)).not.toThrow();
  }
});
