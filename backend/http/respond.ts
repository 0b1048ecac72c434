export function json(value: unknown, status = 200): Response {
  return new Response(JSON.stringify(value), { status, headers: { 'content-type': 'application/json' } });
}

export function text(value: string, status = 200): Response {
  return new Response(value, { status, headers: { 'content-type': 'text/plain; charset=utf-8' } });
}
