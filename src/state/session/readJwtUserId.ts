/** The user named in a token, for information only: the signature isn't checked. */
export function readJwtUserId(jwtToken: string): string | undefined {
  try {
    const payload = jwtToken.split('.')[1] ?? '';
    const claims: { user_id?: string | number } = JSON.parse(
      atob(payload.replaceAll('-', '+').replaceAll('_', '/')),
    );
    return claims.user_id === undefined ? undefined : String(claims.user_id);
  } catch {
    return undefined;
  }
}
