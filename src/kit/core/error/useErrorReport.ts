import { useEffect, useEffectEvent } from 'react';
import { logEvent } from '@/analytics/logEvent';
import { getNetworkStateParams } from '@/analytics/networkState';
import { getErrorType } from '@/data/errors/ErrorType';
import { transformApolloError } from '@/data/errors/GraphGQLErrorParser';
import { LdAnalyticsDebug } from '@/data/errors/LdAnalyticsDebug';
import { logVesskinError } from '@/data/errors/logVesskinError';
import { toClientError } from '@/data/errors/toClientError';
import { useCurrentRoute } from '@/navigation/NavigationContext';
import { appState } from '@/platform/appState';
import type { ErrorKind } from './ErrorState';

interface ShownError {
  kind: ErrorKind;
  error: unknown;
  title: string;
  description: string;
}

interface Report extends ShownError {
  screenName?: string;
}

/** What a view reports that was given no error. */
const missingError = new Error('ErrorState missing error');

function reportLostConnection({ error, description, screenName }: Report) {
  const { message, graphQLErrors = [], networkError } = toClientError(error) ?? {};
  logEvent('ld_network_error_shown', {
    screen_name: screenName,
    screen_route: screenName,
    description,
    error_message: message,
    error_type: getErrorType(error),
    status_code: networkError?.statusCode,
    fatal: false,
    operation_name: networkError?.operationName ?? String(graphQLErrors[0]?.extensions?.operationName ?? ''),
    ...getNetworkStateParams(),
    app_state: networkError?.currentAppState ?? appState.current(),
    attempt_number: networkError?.retries?.attempt ?? 1,
    retries_left: networkError?.retries?.remaining ?? 0,
  });
}

const reports: Record<ErrorKind, (report: Report) => void> = {
  vesskin: ({ error, title, description, screenName }) =>
    logVesskinError(error, { title, subTitle: description, screenName, screenRoute: screenName }),
  exception: ({ error, title, description, screenName }) =>
    LdAnalyticsDebug.logLDException(
      { title, message: description, ...transformApolloError(error) },
      'modal',
      screenName,
      screenName,
      error,
    ),
  network: reportLostConnection,
};

/** Reports a shown error once, and again when another one or another text takes its place. */
export function useErrorReport({ kind, error = missingError, title, description }: ShownError) {
  const screenName = useCurrentRoute()?.name;
  const report = useEffectEvent(() => reports[kind]({ kind, error, title, description, screenName }));
  useEffect(() => report(), [error, title, description]);
}
