import { ApolloLink } from '@apollo/client/link';
import { tap } from 'rxjs';
import { errorReporting } from '@/platform/services/errorReporting';

/** Leaves a trace of every operation for later error reports. Never of its variables: passwords are among them. */
export const errorReportingLink = new ApolloLink((operation, forward) => {
  const leaveTrace = (error?: string) =>
    errorReporting.addBreadcrumb({
      category: `graphql.${operation.operationType}`,
      message: operation.operationName,
      level: error ? 'error' : 'info',
      data: error ? { error } : undefined,
    });
  return forward(operation).pipe(
    tap({
      next: ({ errors }) => leaveTrace(errors?.map(({ message }) => message).join('\n')),
      error: (error) => leaveTrace(String(error)),
    }),
  );
});
