import type { Route } from '../module';

interface Match {
  route: Route;
  params: Record<string, string>;
}

export class Router {
  private readonly routes: { route: Route; parts: string[] }[];

  constructor(routes: readonly Route[]) {
    this.routes = routes.map((route) => ({ route, parts: split(route.path) }));
  }

  find(method: string, pathname: string): Match | undefined {
    const wanted = method === 'HEAD' ? 'GET' : method;
    const path = split(pathname);
    for (const { route, parts } of this.routes) {
      const params = route.method === wanted ? readParams(parts, path) : undefined;
      if (params) return { route, params };
    }
    return undefined;
  }
}

/** Slashes at the end of an address make no difference: the app writes some with and some without. */
function split(path: string) {
  return path.split('/').filter((part) => part !== '');
}

function readParams(parts: string[], path: string[]): Record<string, string> | undefined {
  const params: Record<string, string> = {};
  for (const [index, part] of parts.entries()) {
    const given = path[index];
    if (part === '*') return params;
    if (given === undefined) return undefined;
    if (part.startsWith(':')) params[part.slice(1)] = decode(given);
    else if (part !== given) return undefined;
  }
  return parts.length === path.length ? params : undefined;
}

function decode(part: string) {
  try {
    return decodeURIComponent(part);
  } catch {
    return part;
  }
}
