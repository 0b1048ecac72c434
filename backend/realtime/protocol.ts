/** The parts of the realtime service's protocol that its client library uses here, in its JSON form. */
export const ACTION = {
  heartbeat: 0,
  nack: 2,
  connected: 4,
  disconnected: 6,
  close: 7,
  closed: 8,
  error: 9,
  attach: 10,
  attached: 11,
  detach: 12,
  detached: 13,
  message: 15,
  auth: 17,
} as const;

export interface ProtocolMessage {
  action: number;
  id?: string;
  channel?: string;
  msgSerial?: number;
  [more: string]: unknown;
}

export interface ProtocolError {
  code: number;
  statusCode: number;
  message: string;
}

/** The client asks for a new token by itself when it meets one of these two. */
export const TOKEN_EXPIRED: ProtocolError = { code: 40142, statusCode: 401, message: 'Token expired' };
export const TOKEN_UNKNOWN: ProtocolError = { code: 40140, statusCode: 401, message: 'Token unrecognised' };

export const NOT_PERMITTED: ProtocolError = {
  code: 40160,
  statusCode: 401,
  message: 'Operation not permitted with provided capability',
};

/** Tells the client that it may receive messages on the attached channel. */
export const SUBSCRIBE_FLAG = 1 << 18;
