import { ApolloLink } from '@apollo/client/link';
import { getGraphQLUrl } from '@/config/environment';
import { Config } from '@/platform/bundle/buildConfig';
import { loadEnvironment } from '@/state/environment';
import { getDeviceHeaders, getExperimentationHeaders } from '@/state/headers/requestHeaders';
import type { ForbiddenError } from '../errors/useForbiddenError';
import { additionalHttpOptionsLink } from './additionalHttpOptionsLink';
import { afterPaintLink } from './afterPaintLink';
import { apolloErrorLink } from './apolloErrorLink';
import { apolloHeadersContext } from './apolloHeadersContext';
import { createApolloCaptchaLink } from './createApolloCaptchaLink';
import { createApolloHttpLink } from './createApolloHttpLink';
import { createApolloRefreshLink } from './createApolloRefreshLink';
import { createAuthenticatedInlineChallengeLink } from './createAuthenticatedInlineChallengeLink';
import { createErrorRetryLink } from './createErrorRetryLink';
import { createForbiddenAccessLink } from './createForbiddenAccessLink';
import { createHeaderLink } from './createHeaderLink';
import { createLogNetworkErrorLink } from './createLogNetworkErrorLink';
import { createOperationNameHeaderLink } from './createOperationNameHeaderLink';
import { startTimeLink } from './createQuestions';
import { createRetryLink } from './createRetryLink';
import { createSpanLink } from './createSpanLink';
import { debugLogDuplicateCallsLink } from './debugLogDuplicateCallsLink';
import { errorReportingLink } from './errorReportingLink';
import { logInvalidResponseLink } from './logInvalidResponseLink';
import { onErrorLink, onSuccessLink } from './networkRequestsLinks';
import { networkThrottlingLink } from './networkThrottlingLink';
import type { OpenRequestScreen } from './openRequestScreen';
import { refusedAnswerLink } from './refusedAnswerLink';
import { getRequestHeaders } from './requestHeaders';

interface Options {
  openScreen: OpenRequestScreen;
  onForbidden: (error: ForbiddenError) => void;
}

const getGraphQlUrl = () => getGraphQLUrl(loadEnvironment());

const getRenewalHeaders = () => ({ ...getDeviceHeaders(), ...getExperimentationHeaders() });

/**
 * All that a request passes. It enters at the top, and its answer comes back from the bottom: an error is logged
 * before a link acts on it, and a request that a link sends again passes the links below it once more. Built once:
 * every link reads tokens, headers and address when a request passes it.
 */
export const createRequestChain = ({ openScreen, onForbidden }: Options) =>
  ApolloLink.from([
    afterPaintLink,
    startTimeLink,
    ...(Config.SHOW_DEVELOPER_MENU === 'true' ? [networkThrottlingLink] : []),
    onSuccessLink,
    onErrorLink,
    createOperationNameHeaderLink(),
    errorReportingLink,
    createSpanLink('graphql'),
    createForbiddenAccessLink(onForbidden),
    createErrorRetryLink(),
    createApolloRefreshLink({ getGraphQlUrl, getHeaders: getRenewalHeaders, openScreen }),
    createApolloCaptchaLink(openScreen),
    createAuthenticatedInlineChallengeLink(openScreen),
    apolloErrorLink,
    refusedAnswerLink,
    createLogNetworkErrorLink(getGraphQlUrl),
    logInvalidResponseLink,
    apolloHeadersContext,
    createHeaderLink(getRequestHeaders),
    createSpanLink('http'),
    additionalHttpOptionsLink,
    debugLogDuplicateCallsLink,
    createRetryLink(),
    createApolloHttpLink(getGraphQlUrl),
  ]);
