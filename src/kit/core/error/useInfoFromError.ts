import { useIntl } from 'react-intl';
import { readExplanation } from '@/data/errors/ExplainedError';
import { errorMessages } from '@/data/errors/errors.messages';
import { transformApolloError } from '@/data/errors/GraphGQLErrorParser';
import type { LDException } from '@/data/errors/LDException';

type ErrorInfo = LDException & Required<Pick<LDException, 'title' | 'message'>>;

/** What to tell of an error: the server's own words where it has some, else an apology. */
export function useInfoFromError(error: unknown): ErrorInfo {
  const { formatMessage } = useIntl();
  return {
    title: formatMessage(errorMessages.title),
    message: formatMessage(errorMessages.description),
    ...transformApolloError(error),
    ...readExplanation(error),
  };
}
