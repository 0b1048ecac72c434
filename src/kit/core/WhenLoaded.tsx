import type { ReactElement, ReactNode } from 'react';
import { ErrorState } from './error/ErrorState';
import { Spinner } from './Spinner';

interface WhenLoadedProps<Data> {
  /** Undefined until it is known, as after a failure: an empty list in its place would tell people that there is none. */
  data: Data | undefined;
  error: unknown;
  onRetry: () => unknown;
  /** Button that tries again, where its text isn't the usual one. */
  retryLabel?: string;
  loadingState?: ReactElement;
  children: (data: Data) => ReactNode;
}

/**
 * What was asked of the server, once it has answered. Until then there is a spinner or the failure with a way to try
 * again, so that `children` alone can say "nothing here".
 */
export function WhenLoaded<Data>({
  data,
  error,
  onRetry,
  retryLabel,
  loadingState = <Spinner size={36} cx={{ flex: 1 }} />,
  children,
}: WhenLoadedProps<Data>) {
  if (data !== undefined) return children(data);
  if (!error) return loadingState;
  const retry = { label: retryLabel, isRetry: true, onPress: onRetry };
  return <ErrorState error={error} actions={[retry]} cx={{ flexGrow: 1, justifyContent: 'center' }} />;
}
