import { errorReporting } from '@/platform/services/errorReporting';

type Attributes = Record<string, string | number | boolean | undefined>;

const setAttributes = (attributes: Attributes) =>
  errorReporting.addBreadcrumb({ category: 'attributes', data: attributes });

/** Tells error reports and traces in which circumstances they arose. */
export const useSetInstrumentationAttributes = () => setAttributes;
