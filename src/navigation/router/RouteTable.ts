import { compilePathPattern, type PathPattern } from '../url/pathPattern';
import type { Breadcrumb, PathHandler } from './types';

export const LD_NAVIGATION_ROUTES_SCHEME = 'routes';
export const LD_NAVIGATION_ACTIONPATHS_SCHEME = 'actionpaths';

export type PathEntry = { path: PathPattern; breadcrumbs: readonly Breadcrumb[] };

type Scheme = { fallbackSchemes: readonly string[]; paths: Map<string, PathEntry> };

/** Which screens, outermost first, show which address. */
export class RouteTable {
  private readonly schemes = new Map<string, Scheme>();

  constructor(private readonly openRoute?: (route: string) => PathHandler) {}

  /** Adds a scheme. One that exists keeps its fallbacks. */
  addScheme(name: string, fallbackSchemes: readonly string[] = []): Scheme {
    const key = name.toLowerCase();
    const scheme = this.schemes.get(key) ?? { fallbackSchemes, paths: new Map<string, PathEntry>() };
    this.schemes.set(key, scheme);
    return scheme;
  }

  has(schemeName: string): boolean {
    return this.schemes.has(schemeName);
  }

  addPaths(schemeName: string, patterns: readonly string[], breadcrumbs: readonly Breadcrumb[]) {
    const { paths } = this.addScheme(schemeName);
    for (const pattern of patterns) paths.set(pattern, { path: compilePathPattern(pattern), breadcrumbs });
  }

  route(name: string): PathEntry | undefined {
    const paths = this.schemes.get(LD_NAVIGATION_ROUTES_SCHEME)?.paths;
    if (paths && this.openRoute && !paths.has(name)) {
      this.addPaths(LD_NAVIGATION_ROUTES_SCHEME, [name], [{ route: name, handler: this.openRoute(name) }]);
    }
    return paths?.get(name);
  }

  /** The scheme's own entries before those of its fallbacks, each in the order of registration. */
  *candidates(schemeName: string, path: string): Generator<PathEntry> {
    for (const name of [schemeName, ...(this.schemes.get(schemeName)?.fallbackSchemes ?? [])]) {
      if (name === LD_NAVIGATION_ROUTES_SCHEME) {
        const entry = this.route(path);
        if (entry) yield entry;
      } else yield* this.schemes.get(name)?.paths.values() ?? [];
    }
  }
}
