import { HttpError, http } from './http';

const request = jest.spyOn(globalThis, 'fetch');

const response = (status: number, text: () => Promise<string>) => ({ status, text }) as Response;
const answer = (status: number, body: string) =>
  request.mockResolvedValue(response(status, async () => body));

/** Ends only when its caller gives up. */
const hang = (signal: AbortSignal | null | undefined) =>
  new Promise<never>((_, reject) => {
    signal?.addEventListener('abort', () => reject(signal.reason));
  });

test('reads JSON where there is some, and text where there is none', async () => {
  answer(200, '{"id":1}');
  expect(await http.get('https://x.test')).toEqual({ status: 200, data: { id: 1 } });
  answer(200, 'not {json}');
  expect(await http.get('https://x.test')).toEqual({ status: 200, data: 'not {json}' });
});

test('rejects what is no success, and says what came with it but not what was asked', async () => {
  answer(404, '{"message":"gone"}');
  const failure = http.get('https://x.test/place?token=abc');
  await expect(failure).rejects.toBeInstanceOf(HttpError);
  await expect(failure).rejects.toMatchObject({ status: 404, data: { message: 'gone' } });
  await expect(failure).rejects.not.toThrow(/abc/);
  const isSuccess = (status: number) => status === 404;
  await expect(http.get('https://x.test', { isSuccess })).resolves.toMatchObject({ status: 404 });
});

test('gives up an answer that starts but never ends', async () => {
  request.mockImplementation(async (_, init) => response(200, () => hang(init?.signal)));
  await expect(http.get('https://x.test', { timeout: 50 })).rejects.toThrow('No answer within 50 ms');
});

test('stops when its caller does', async () => {
  request.mockImplementation((_, init) => hang(init?.signal));
  const controller = new AbortController();
  const stopped = http.get('https://x.test', { signal: controller.signal });
  controller.abort(new Error('left the screen'));
  await expect(stopped).rejects.toThrow('left the screen');
});

test('posts records as JSON and texts as they are, with the headers of its caller', async () => {
  answer(200, '');
  await http.post('https://x.test', { a: 1 }, { headers: { 'x-kind': 'test' } });
  expect(request.mock.lastCall?.[1]).toMatchObject({
    body: '{"a":1}',
    credentials: 'omit',
    headers: { 'content-type': 'application/json', 'x-kind': 'test' },
  });
  await http.post('https://x.test', 'a=1');
  expect(request.mock.lastCall?.[1]).toMatchObject({ body: 'a=1', headers: {} });
});
