import { errorReporting } from '@/platform/services/errorReporting';

/** Tells error reports and traces in which circumstances they arose. */
export const useSetInstrumentationAttributes = () => errorReporting.setAttributes;
