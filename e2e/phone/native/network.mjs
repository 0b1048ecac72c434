/** Requests and web sockets go out through Node. */
import { answers } from './answers.mjs';
import { emit } from './engine.mjs';

const { host } = globalThis;

const request = async (id, url, { method, headers, data }) => {
  const answer = await host.fetch(url, { method, headers, body: data?.string });
  emit('didReceiveNetworkResponse', [id, answer.status, Object.fromEntries(answer.headers), url]);
  emit('didReceiveNetworkData', [id, await answer.text()]);
  emit('didCompleteNetworkResponse', [id, null, false]);
};

/** Android is given a request's number, iOS answers it. */
const sendRequest = {
  android: (method, url, id, headers, data) => request(id, url, { method, headers, data }),
  ios: ({ url, headers, ...rest }, tellId) => {
    const id = host.now();
    tellId(id);
    request(id, url, { headers: Object.entries(headers), ...rest });
  },
};

const sockets = new Map();

export const network = {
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

/** The two halves of Expo's fetch. */
export class NativeResponse {
  addListener() {}
  get status() {
    return this.answer.status;
  }
  get _rawHeaders() {
    return [...this.answer.headers];
  }
  text() {
    return this.answer.text();
  }
}

export class NativeRequest {
  constructor(response) {
    this.response = response;
  }
  async start(url, { method, headers }, body) {
    this.response.answer = await host.fetch(url, { method, headers, body: body ?? undefined });
    return this.response;
  }
  cancel() {}
}
