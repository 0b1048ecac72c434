/**
 * Links to people, items and jobs name the marketplace's website, which this backend plays. Whoever follows one in a
 * browser gets the page of the app itself. The app asks for pages that it lacks: it would be shown within itself.
 */
export function leadToApp({ method, headers, url }: Request): Response | undefined {
  if (method !== 'GET' || !headers.get('accept')?.includes('text/html')) return undefined;
  const { hostname, pathname, search, searchParams } = new URL(url);
  if (searchParams.get('flavour') === 'app') return undefined;
  const location = `http://${hostname}:${process.env.APP_PORT ?? 8081}${pathname}${search}`;
  return new Response(null, { status: 302, headers: { location } });
}
