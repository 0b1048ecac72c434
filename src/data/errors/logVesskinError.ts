import { translate } from '@/config/texts/translate';
import { errorReporting } from '@/platform/services/errorReporting';
import { getErrorType, setErrorType } from './ErrorType';
import { errorMessages } from './errors.messages';
import { LdAnalyticsDebug } from './LdAnalyticsDebug';

interface Context {
  title?: string;
  subTitle?: string;
  screenName?: string;
  screenRoute?: string;
  componentStack?: string;
}

const source = 'vesskin';

const getStack = (error: unknown) => (error instanceof Error ? error.stack : undefined);

/** Reports an error that a general error view shows. */
export function logVesskinError(
  error: unknown,
  { title, subTitle, screenName, screenRoute, componentStack }: Context = {},
) {
  setErrorType(error, getErrorType(error));
  errorReporting.captureException(error, { tags: { source }, extra: { source } });
  LdAnalyticsDebug.logJSError(error, componentStack || getStack(error), screenName);
  LdAnalyticsDebug.logVesskin(
    screenName,
    title || translate(errorMessages.title),
    subTitle || translate(errorMessages.description),
    screenRoute,
    error,
  );
}
