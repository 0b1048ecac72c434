export {};

/** What callers may put into the `context` of a query or mutation, and what the links leave there. */
declare module '@apollo/client' {
  interface DefaultContext {
    headers?: Record<string, string>;
    fetchOptions?: { signal?: AbortSignal };
    /** Draws the screen that asks before the request is made. */
    afterPaint?: boolean;
    /** Asks for repeats of a failed query. Mutations are never repeated: a message would arrive twice. */
    httpOptions?: {
      maxConnectionRetries?: number;
      shouldRetryGraphqlErrors?: boolean;
    };
    /** Milliseconds since the epoch. */
    startedAt?: number;
    /** The HTTP answer, once there is one. */
    response?: Response;
  }
}
