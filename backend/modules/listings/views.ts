import type { Clock } from '../../clock';
import type { Person } from '../../people/person';
import { seededRandom } from '../../seededRandom';
import { worldState } from '../../world';
import type { Listing } from './listing';
import { listings } from './listings';

const REMEMBERED = 20;
const MOST_SEEDED = 120;

/** Which items people have opened, the latest first, and how often and when each was. */
class Views {
  private readonly byViewer = new Map<number, Listing['listingId'][]>();
  private readonly counts: Map<Listing['listingId'], number>;
  /** When items were opened, in milliseconds; without seeded views, which came before. */
  private readonly times = new Map<Listing['listingId'], number[]>();
  private readonly begun: number;

  constructor(
    seeds: readonly Listing[],
    private readonly clock: Clock,
  ) {
    this.begun = clock.now();
    this.counts = new Map(
      seeds.map(({ listingId }) => [listingId, Math.floor(seededRandom(listingId)() * MOST_SEEDED)]),
    );
  }

  add({ listingId, sellerId }: Listing, viewer: Person | undefined) {
    if (viewer?.id === sellerId) return;
    this.counts.set(listingId, this.count({ listingId }) + 1);
    this.times.set(listingId, [...(this.times.get(listingId) ?? []), this.clock.now()]);
    if (!viewer) return;
    const earlier = this.of(viewer.id).filter((id) => id !== listingId);
    this.byViewer.set(viewer.id, [listingId, ...earlier].slice(0, REMEMBERED));
  }

  count({ listingId }: Pick<Listing, 'listingId'>): number {
    return this.counts.get(listingId) ?? 0;
  }

  /** When it was opened, in milliseconds. */
  timesOf({ listingId, posted }: Pick<Listing, 'listingId' | 'posted'>): number[] {
    const known = this.times.get(listingId) ?? [];
    const random = seededRandom(`${listingId} times`);
    const seeded = Array.from(
      { length: this.count({ listingId }) - known.length },
      () => posted + random() * Math.max(0, this.begun - posted),
    );
    return [...seeded, ...known];
  }

  of(viewerId: number): string[] {
    return this.byViewer.get(viewerId) ?? [];
  }
}

export const views = worldState((world) => new Views(listings(world).all(), world.clock), 'views');
