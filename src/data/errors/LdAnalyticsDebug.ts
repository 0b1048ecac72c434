import { logError } from '@/platform/debugLog';
import { crashReporter } from '@/platform/services/crashReporter';
import { errorReporting } from '@/platform/services/errorReporting';
import type { LDException } from './LDException';

type Details = Record<string, unknown>;

/** Breadcrumbs accompany later error reports. Failing to leave one must not become a second error. */
function leaveTrace(category: string, message: string | undefined, data?: Details) {
  try {
    errorReporting.addBreadcrumb({ category, message, data });
    crashReporter.log([category, message].filter(Boolean).join(': '));
  } catch (error) {
    logError(error, 'Failed to leave a trace');
  }
}

/**
 * Where caught errors are reported, before the caller goes on with what it shows or returns instead. Nothing here
 * throws, rejects or is waited for.
 */
export const LdAnalyticsDebug = {
  logError,

  /** `detail` names the failed step, or is a component stack. */
  logJSError(error: unknown, detail?: string, screenName?: string) {
    logError(error, [screenName, detail].filter(Boolean).join(': ') || undefined);
  },

  logApolloError(error: unknown, kind: 'network' | 'gql', operationName?: string) {
    logError(error, `GraphQL ${kind} error: ${operationName}`);
  },

  logLocationError(error: { name: string; message: string }) {
    logError(error, error.name);
  },

  logGeocodingError(error: { name: string; message: string; stack?: string }) {
    logError(error, error.name);
  },

  logAutosYmmQueryError(error: unknown) {
    logError(error, 'Failed to load the vehicle catalogue');
  },

  logInfo(text: string) {
    leaveTrace('info', text);
  },

  logPermission(params: {
    permission: string;
    privilege: string;
    origin_screen_name?: string;
    precision?: string;
  }) {
    leaveTrace('permission', `${params.permission} ${params.privilege}`, params);
  },

  logPhotoLifecycleEvent(params: {
    message: string;
    step: string;
    flow_session_id?: string;
    is_editing?: boolean;
  }) {
    leaveTrace('photos', params.message, params);
  },

  /** An error view is shown. */
  logVesskin(screenName = '', title = '', subtitle = '', screenRoute = '', error?: unknown) {
    leaveTrace('error view', title, { screenName, subtitle, screenRoute, error });
  },

  /** An error view or dialog shows what the server said. */
  logLDException(exception: LDException, type = '', screenName = '', screenRoute = '', error?: unknown) {
    const { title, message, code } = exception;
    leaveTrace('server error', title, { message, code, type, screenName, screenRoute, error });
  },
};
