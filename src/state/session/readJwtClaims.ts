interface Claims {
  user_id?: string | number;
  /** When it was made, in seconds. */
  iat?: number;
}

/** What a token says, for information only: the signature isn't checked. */
export function readJwtClaims(jwtToken = ''): Claims {
  try {
    const payload = jwtToken.split('.')[1] ?? '';
    return JSON.parse(atob(payload.replaceAll('-', '+').replaceAll('_', '/')));
  } catch {
    return {};
  }
}
