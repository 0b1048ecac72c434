import { useEffect, useEffectEvent } from 'react';
import { useNRTAnalytics } from '@/analytics/live-events/useNRTAnalytics';
import { logEvent } from '@/analytics/logEvent';
import { getNetworkStateParams } from '@/analytics/networkState';
import { getRemoteConfig } from '@/config/remoteConfig';
import { getErrorType } from '@/data/errors/ErrorType';
import { transformApolloError } from '@/data/errors/GraphGQLErrorParser';
import { LdAnalyticsDebug } from '@/data/errors/LdAnalyticsDebug';
import { logVesskinError } from '@/data/errors/logVesskinError';
import { toClientError } from '@/data/errors/toClientError';
import { translateAnalyticsUIDomain } from '@/data/errors/translateAnalyticsUIDomain';
import { useCurrentRoute } from '@/navigation/NavigationContext';
import { appState } from '@/platform/device/appState';
import { useScreen } from '../screen/ScreenContext';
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

/** Error reported for a view that was given none. */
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

/** How often the server wants to hear of general errors, in percent. */
const isSampled = () => Math.random() * 100 < Number(getRemoteConfig().analytics.nrtVesskinSampleRate);

interface ReportKind {
  report: (report: Report) => void;
  /** The event of the live stream, and whether this occurrence belongs in it. */
  liveEvent?: { type: string; isWanted: () => boolean };
}

const kinds: Record<ErrorKind, ReportKind> = {
  vesskin: {
    report: ({ error, title, description, screenName }) =>
      logVesskinError(error, { title, subTitle: description, screenName, screenRoute: screenName }),
    liveEvent: { type: 'com.lindora.v2.VesskinEvent', isWanted: isSampled },
  },
  exception: {
    report: ({ error, title, description, screenName }) =>
      LdAnalyticsDebug.logLDException(
        { title, message: description, ...transformApolloError(error) },
        'modal',
        screenName,
        screenName,
        error,
      ),
  },
  network: {
    report: reportLostConnection,
    liveEvent: { type: 'com.lindora.v2.NetworkErrorEvent', isWanted: () => true },
  },
};

function getErrorName(error: unknown) {
  const clientError = toClientError(error);
  if (!clientError) return (error instanceof Error && error.name) || 'Unknown Error';
  if (clientError.networkError) return 'Network Error';
  return clientError.graphQLErrors.length > 0 ? 'GraphQL Error' : 'Unknown Apollo Error';
}

/** Reports a shown error once, and again when another one or another text takes its place. */
export function useErrorReport({ kind, error = missingError, title, description }: ShownError) {
  const liveEvents = useNRTAnalytics();
  const { name } = useScreen();
  const route = useCurrentRoute();

  const report = useEffectEvent(() => {
    // Errors in place of a whole screen stand outside of it, where only the route has a name.
    const screenName = name || route?.name;
    const { report, liveEvent } = kinds[kind];
    report({ kind, error, title, description, screenName });
    if (!liveEvent?.isWanted()) return;
    liveEvents.logEvent({
      type: liveEvent.type,
      version: '0.1',
      error: { message: title, type: getErrorName(error) },
      ui: translateAnalyticsUIDomain(screenName),
    });
  });

  useEffect(() => report(), [error, title, description]);
}
