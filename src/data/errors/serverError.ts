import type { GraphQLFormattedError } from 'graphql';

type Optional<T> = { [K in keyof T]?: T[K] | null };

/** The record under `extensions.exception.originalError` of a failure that the user is to read or to act on. */
export type ServerError = Optional<{
  challenge_id: string;
  challengeId: string;
  /** The HTTP status that fits the failure. */
  code: number;
  error: Optional<{
    title: string;
    description: string;
    error_code: string;
    help_url: string;
    challengeId: string;
    context: Optional<{
      title: string;
      message: string;
      name: string;
      icon: { url?: string; visible?: boolean };
      dismissible: boolean;
      layout: { severity: number; type: string };
      actions: readonly { label?: string; action_path?: string; icon?: string }[];
    }>;
  }>;
}>;

type ServerErrorExtensions = { exception?: { originalError?: ServerError | null } | null };

export function getServerError({ extensions }: GraphQLFormattedError): ServerError | undefined {
  const { exception }: ServerErrorExtensions = extensions ?? {};
  return exception?.originalError ?? undefined;
}
