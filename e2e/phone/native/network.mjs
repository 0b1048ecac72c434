/** Requests and web sockets go out through Node. */
import { answers } from './answers.mjs';
import { emit } from './engine.mjs';

const { host } = globalThis;

/** What has arrived stays on the native side until it is read. */
const blobs = new Map();

const keep = (text) => {
  const blobId = host.randomUUID();
  blobs.set(blobId, text);
  return { blobId, offset: 0, size: text.length };
};

const request = async (id, url, { method, headers, data, responseType }) => {
  try {
    const answer = await host.fetch(url, { method, headers, body: data?.string });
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

export const network = {
  BlobModule: answers({ release: (id) => void blobs.delete(id) }),
  FileReaderModule: answers({ readAsText: async ({ blobId }) => blobs.get(blobId) }),
  Networking: answers({ sendRequest: sendRequest[host.os] }),
  WebSocketModule: answers({
    connect: (url, protocols, _options, id) => {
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
