import { logEvent, logSampledEvent, setShouldLogSampledEvents } from './logEvent';

const operations = { logEvent, logSampledEvent, setShouldLogSampledEvents };

/** The event logger for components; the same operations at every render. */
export const useFirebase = () => operations;
