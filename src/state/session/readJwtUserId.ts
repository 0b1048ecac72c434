import { readJwtClaims } from './readJwtClaims';

export function readJwtUserId(jwtToken: string): string | undefined {
  const { user_id: userId } = readJwtClaims(jwtToken);
  return userId === undefined ? undefined : String(userId);
}
