export interface HttpOptions {
  headers?: Record<string, string>;
  /** Milliseconds until the request is given up. */
  timeout?: number;
  signal?: AbortSignal;
  /** Which statuses count as success; 200 to 299 by default. */
  isSuccess?: (status: number) => boolean;
}

export interface HttpResponse {
  status: number;
  /** The parsed JSON, or the text where the body is none. */
  data: unknown;
}

/** An answer whose status is no success. */
export class HttpError extends Error {
  override name = 'HttpError';
  readonly status: number;
  readonly data: unknown;
  constructor(response: HttpResponse) {
    super(`The server answered ${response.status}`);
    this.status = response.status;
    this.data = response.data;
  }
}

export const validateStatus200 = (status: number) => status >= 200 && status <= 299;

const parse = (text: string): unknown => {
  try {
    return JSON.parse(text);
  } catch {
    return text;
  }
};

const send = async (url: string, init: RequestInit, options: HttpOptions): Promise<HttpResponse> => {
  const { headers, timeout = 30_000, signal, isSuccess = validateStatus200 } = options;
  const controller = new AbortController();
  const abort = () => controller.abort(signal?.reason);
  if (signal?.aborted) abort();
  signal?.addEventListener('abort', abort);
  let timedOut = false;
  const timer = setTimeout(() => {
    timedOut = true;
    controller.abort();
  }, timeout);
  try {
    const answer = await fetch(url, {
      // Plain requests also go to partners, who must not get the user's cookies.
      credentials: 'omit',
      ...init,
      headers: { ...init.headers, ...headers },
      signal: controller.signal,
    });
    const response = { status: answer.status, data: parse(await answer.text()) };
    if (!isSuccess(response.status)) throw new HttpError(response);
    return response;
  } catch (error) {
    throw timedOut ? new Error(`No answer within ${timeout} ms`) : error;
  } finally {
    clearTimeout(timer);
    signal?.removeEventListener('abort', abort);
  }
};

/** Requests outside GraphQL, without cookies and without the app's own headers. */
export const http = {
  get: (url: string, options: HttpOptions = {}) => send(url, { method: 'GET' }, options),
  /** Sends a record as JSON and a text as it is. */
  post: (url: string, body: unknown, options: HttpOptions = {}) =>
    send(
      url,
      typeof body === 'string'
        ? { method: 'POST', body }
        : { method: 'POST', body: JSON.stringify(body), headers: { 'content-type': 'application/json' } },
      options,
    ),
};
