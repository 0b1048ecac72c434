import {
  addBreadcrumb,
  captureException,
  getGlobalScope,
  init,
  startInactiveSpan,
} from '@sentry/react-native';
import { Config } from '../../bundle/buildConfig';
import type { ErrorReporting } from '../errorReporting';
import { withoutSecrets } from '../withoutSecrets';

/** One start in twenty tells how long things take. */
const MEASURED_SHARE = 0.05;

const clean = <Value>(value: Value) => withoutSecrets(value) as Value;

init({
  dsn: Config.SENTRY_DSN,
  environment: Config.BACKEND_SERVER_TYPE,
  tracesSampleRate: MEASURED_SHARE,
  // Automatic tracing would record every request with its whole address, and tell other servers.
  enableAutoPerformanceTracing: false,
  tracePropagationTargets: [],
  // Rejected promises are reported by the phones' engine: the app's promises needn't be replaced.
  patchGlobalPromise: false,
  beforeBreadcrumb: clean,
  // Stack traces lie deeper than `withoutSecrets` looks, and hold nothing but names.
  beforeSend: (event) => ({
    ...event,
    message: clean(event.message),
    tags: clean(event.tags),
    extra: clean(event.extra),
    exception: {
      values: event.exception?.values?.map((error) => ({ ...error, value: clean(error.value) })),
    },
  }),
});

const statusCodes = { ok: 1, error: 2 } as const;

/** Sentry's reports of errors. */
export const sentry: ErrorReporting = {
  setAttributes: (next) => void getGlobalScope().setExtras(clean(next)),
  captureException: (error, details) => void captureException(error, { ...details }),
  addBreadcrumb,
  startSpan: (name) => {
    const span = startInactiveSpan({ name });
    return (status = 'ok') => {
      span.setStatus({ code: statusCodes[status] });
      span.end();
    };
  },
};
