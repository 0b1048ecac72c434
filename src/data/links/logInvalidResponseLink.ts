import { ErrorLink } from '@apollo/client/link/error';
import { logEvent } from '@/analytics/logEvent';
import { getNetworkStateParams } from '@/analytics/networkState';
import { Config } from '@/platform/bundle/buildConfig';
import { crashReporter } from '@/platform/services/crashReporter';

/** Without a rate, or with something other than a number, nothing is sampled. */
const isSampled = () => Number(Config.LOG_RESPONSE_ERRORS_RATE ?? Number.NaN) >= Math.random();

/** Reports a share of the answers that weren't JSON or had an error status: a proxy's page, say. */
export const logInvalidResponseLink = new ErrorLink(({ operation }) => {
  const { response } = operation.getContext();
  if (!isSampled() || !response) return;
  try {
    const contentType = response.headers.get('content-type') ?? undefined;
    const hasJsonResponseHeader = /^application\/(.+\+)?json/.test(contentType ?? '');
    const hasErrorStatusCode = response.status >= 400;
    if (hasJsonResponseHeader && !hasErrorStatusCode) return;
    const { operationName } = operation;
    logEvent('LD_NETWORK_ERROR_RESPONSE', {
      content_type: contentType,
      status: String(response.status),
      operation_name: operationName,
      ...getNetworkStateParams(),
      hasJsonResponseHeader,
      hasErrorStatusCode,
    });
    const error = Object.assign(new Error('Invalid Response'), {
      status: response.status,
      operationName,
      hasJsonResponseHeader,
      hasErrorStatusCode,
    });
    crashReporter.recordError(error, 'Network Error: Invalid response');
  } catch (error) {
    crashReporter.recordError(error, 'Error: Validating Request');
  }
});
