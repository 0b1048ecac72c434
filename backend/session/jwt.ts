import { isSignatureOf, sign } from './signature';

interface Claims {
  /** The app reads its own user's id here. */
  user_id: number;
  session_id: string;
  /** Which pair of tokens it belongs to. */
  serial: number;
  /** Seconds. */
  iat: number;
  exp: number;
}

const HEADER = encode({ alg: 'HS256', typ: 'JWT' });

export function signJwt(claims: Claims, key: Buffer): string {
  const content = `${HEADER}.${encode(claims)}`;
  return `${content}.${sign(content, key)}`;
}

/** The claims of a token that this key has signed; nothing for any other text. Doesn't look at the time. */
export function readJwt(token: string, key: Buffer): Claims | undefined {
  const [header, payload, signature, ...rest] = token.split('.');
  if (header !== HEADER || !payload || !signature || rest.length > 0) return undefined;
  if (!isSignatureOf(`${header}.${payload}`, signature, key)) return undefined;
  return JSON.parse(Buffer.from(payload, 'base64url').toString('utf8'));
}

function encode(value: object) {
  return Buffer.from(JSON.stringify(value)).toString('base64url');
}
