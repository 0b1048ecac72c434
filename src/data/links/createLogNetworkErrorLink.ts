import { ErrorLink } from '@apollo/client/link/error';
import { logEvent } from '@/analytics/logEvent';
import { getNetworkStateParams } from '@/analytics/networkState';
import { appState } from '@/platform/device/appState';
import { crashReporter } from '@/platform/services/crashReporter';
import { toClientError } from '../errors/toClientError';

/** Reports requests that weren't completed, except those that their caller has cancelled. */
export const createLogNetworkErrorLink = (getGraphQlUrl: () => string) =>
  new ErrorLink(({ error, operation }) => {
    const failure = toClientError(error)?.networkError;
    if (!failure || failure.errorType === 'aborted') return;
    const { operationName } = operation;
    const url = getGraphQlUrl();
    Object.assign(error, { operationName, url });
    const status = failure.statusCode ? String(failure.statusCode) : undefined;
    logEvent('LD_NETWORK_ERROR', {
      error_message: failure.message,
      operation_name: operationName,
      query: operationName,
      url,
      attempt_number: failure.retries?.attempt,
      retries_left: failure.retries?.remaining,
      ...getNetworkStateParams(),
      error_type: failure.errorType ?? 'unknown',
      app_state: failure.currentAppState ?? appState.current(),
      error_name: failure.name,
      status,
      status_code: status,
    });
    crashReporter.recordError(error, 'Network Error: Connectivity');
  });
