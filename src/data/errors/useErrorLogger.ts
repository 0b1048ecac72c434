import { LdAnalyticsDebug } from './LdAnalyticsDebug';

const logger = { logError: (error: unknown) => LdAnalyticsDebug.logJSError(error) };

/** Reports what a component has caught. */
export const useErrorLogger = () => logger;
