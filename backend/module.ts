import type { RequestContext } from './context';
import type { Setting } from './dev/setting';
import type { Resolvers } from './graphql/resolvers';
import type { World } from './world';

/**
 * One domain of the marketplace: its answers, its data, its pages. Modules live in `modules/<domain>/`, are listed
 * in `modules/all.ts` and know each other only through the state that they export.
 */
export interface BackendModule {
  name: string;
  /** By type and field. Two modules may extend one type, but never answer the same field. */
  resolvers?: Resolvers;
  /** Runs once for every new world, in the order of the list. For data that `worldState` can't make by itself. */
  seed?(world: World): void;
  /** Does what has become due since the last request. */
  catchUp?(world: World): void;
  /** Pages and plain requests outside GraphQL. */
  routes?: readonly Route[];
  /** What a developer can set on the development page; read with `world.setting(...)`. */
  settings?: readonly Setting[];
  /** What a developer can cause from the development page. */
  actions?: readonly Action[];
}

export interface Route {
  method: 'GET' | 'POST' | 'PUT';
  /** "/help/:topic": a part with a colon reaches the handler as a parameter. "/help/*" takes all below it. */
  path: string;
  /** Largest accepted body in bytes; 100 kB if left out. */
  maxBytes?: number;
  handle(
    request: Request,
    params: Record<string, string>,
    context: RequestContext,
  ): Response | Promise<Response>;
}

export interface Action {
  id: string;
  label: string;
  /** Answers one sentence that says what happened. */
  run(world: World): string;
}
