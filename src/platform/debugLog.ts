import { crashReporter } from './services/crashReporter';

/** Reports an error that the app has dealt with. Never throws, so that a report can't become a second error. */
export const logError = (error: unknown, context?: string): void => {
  try {
    if (process.env.NODE_ENV === 'development') console.warn(context ?? 'Error', error);
    crashReporter.recordError(error, context);
  } catch {
    // A report that fails can't be reported anywhere else.
  }
};

/** Console output that developers have asked to see. */
export const showInConsole = (label: string, details: unknown): void => console.info(label, details);
