/** Requests and web sockets go out through Node. */
import { answers } from './answers.mjs';
import { emit, later } from './engine.mjs';

const { host } = globalThis;

let isOnline = true;
/** Those who want to know when the connection is back. */
const waiting = [];

const describe = () =>
  isOnline
    ? { type: 'wifi', isConnected: true, isInternetReachable: true, details: { ipAddress: '192.168.1.7' } }
    : { type: 'none', isConnected: false, isInternetReachable: false, details: null };

/** Throws at once where there is no connection. */
export const reach = async (...request) => {
  if (!isOnline) throw new Error('The Internet connection appears to be offline.');
  return host.fetch(...request);
};

export const untilOnline = () =>
  new Promise((resolve) => {
    if (isOnline) resolve();
    else waiting.push(resolve);
  });

/** What has arrived stays on the native side until it is read. */
const blobs = new Map();

const keep = (text) => {
  const blobId = host.randomUUID();
  blobs.set(blobId, text);
  return { blobId, offset: 0, size: text.length };
};

const request = async (id, url, { method, headers, data, responseType }) => {
  try {
    const answer = await reach(url, { method, headers, body: data?.string });
    emit('didReceiveNetworkResponse', [id, answer.status, Object.fromEntries(answer.headers), url]);
    const text = await answer.text();
    emit('didReceiveNetworkData', [id, responseType === 'blob' ? keep(text) : text]);
    emit('didCompleteNetworkResponse', [id, null, false]);
  } catch (error) {
    emit('didCompleteNetworkResponse', [id, String(error), false]);
  }
};

/** Android is given a request's number, iOS answers it. */
const sendRequest = {
  android: (method, url, id, headers, data, responseType) =>
    request(id, url, { method, headers, data, responseType }),
  ios: ({ url, headers, ...rest }, tellId) => {
    const id = host.now();
    tellId(id);
    request(id, url, { headers: Object.entries(headers), ...rest });
  },
};

const sockets = new Map();

/** In a tunnel, say. */
export const setOnline = (next) => {
  isOnline = next;
  if (isOnline) for (const resolve of waiting.splice(0)) resolve();
  else for (const socket of sockets.values()) socket.terminate();
  emit('netInfo.networkStatusDidChange', describe());
};

export const network = {
  BlobModule: answers({ release: (id) => void blobs.delete(id) }),
  FileReaderModule: answers({ readAsText: async ({ blobId }) => blobs.get(blobId) }),
  Networking: answers({ sendRequest: sendRequest[host.os] }),
  RNCNetInfo: answers({ getCurrentState: async () => describe() }),
  WebSocketModule: answers({
    connect: (url, protocols, _options, id) => {
      if (!isOnline) return void later(emit, 0, 'websocketFailed', { id, message: 'No connection' });
      const socket = host.connect(url, protocols ?? []);
      sockets.set(id, socket);
      socket.on('open', () => emit('websocketOpen', { id }));
      socket.on('message', (data) => emit('websocketMessage', { id, type: 'text', data: String(data) }));
      socket.on('close', (code) => emit('websocketClosed', { id, code }));
      socket.on('error', (error) => emit('websocketFailed', { id, message: String(error) }));
    },
    send: (text, id) => sockets.get(id).send(text),
    close: (code, reason, id) => sockets.get(id).close(code, reason),
  }),
};
