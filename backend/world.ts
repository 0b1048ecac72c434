import type { Clock } from './clock';
import type { Outbox } from './dev/outbox';
import type { Setting } from './dev/setting';
import type { People } from './people/people';

/**
 * Everything that can change while the backend runs. A world starts from the same seeds every time; a reset throws
 * it away and makes the next one, so nothing may be kept outside it.
 */
export interface World {
  people: People;
  clock: Clock;
  /** Codes, links and mails that would have left the house; shown on the development page. */
  outbox: Outbox;
  /** Reaches every open app of this user at once. `data` arrives as JSON text, as the app expects. */
  publish(userId: number, name: string, data: unknown): void;
  /** Runs something later, unless the world has ended by then. */
  later(milliseconds: number, run: () => void): void;
  /** What is chosen for this setting on the development page. */
  setting(setting: Setting): string;
  /** Gives this record of data back what it held before a restart. */
  keep<T extends object>(name: string, record: T): T;
  /** The same numbers from 0 to 1 on every start. Each name has its own row, so that new seeds don't move old ones. */
  random(name: string): () => number;
}

/**
 * Data of one domain, made when it is first asked for:
 * `export const listings = worldState((world) => seedListings(world))`, then `listings(world).get(id)`.
 * With a name the plain data in it outlives a restart.
 */
export function worldState<T extends object>(
  create: (world: World) => T,
  name?: string,
): (world: World) => T {
  const states = new WeakMap<World, { value: T }>();
  return (world) => {
    const known = states.get(world);
    if (known) return known.value;
    const created = create(world);
    const value = name ? keep(world, name, created) : created;
    states.set(world, { value });
    return value;
  };
}

/** Maps are kept inside a record, as only what a record holds is kept. */
const keep = <T extends object>(world: World, name: string, created: T): T =>
  created instanceof Map ? world.keep(name, { entries: created }).entries : world.keep(name, created);
