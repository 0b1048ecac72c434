import type { Person } from '../../people/person';
import { type World, worldState } from '../../world';

type Pair = readonly [from: number, to: number];

/** By person: whom they have chosen, the latest last. */
type Choices = Map<number, number[]>;

/** Who follows whom, or has blocked whom. */
class Relation {
  private readonly choices: Choices = new Map();

  constructor(seeds: readonly Pair[]) {
    for (const [from, to] of seeds) this.add(from, to);
  }

  has(from: number, to: number) {
    return this.choices.get(from)?.includes(to) ?? false;
  }

  add(from: number, to: number) {
    if (!this.has(from, to)) this.choices.set(from, [...(this.choices.get(from) ?? []), to]);
  }

  delete(from: number, to: number) {
    this.choices.set(
      from,
      this.chosenBy(from).filter((id) => id !== to),
    );
  }

  chosenBy(from: number): number[] {
    return this.choices.get(from) ?? [];
  }

  whoChose(to: number): number[] {
    return [...this.choices.keys()].filter((from) => this.has(from, to));
  }
}

/** Two dozen neighbours for the seeds: more than one page together with whoever else is named. */
const crowd = ({ people }: World) =>
  people
    .all()
    .filter(({ passwordHash, account }) => !passwordHash && account !== 'system')
    .slice(1);

function seedFollows(world: World): Pair[] {
  const idOf = (account: string) => world.people.named(account).id;
  return [
    ...crowd(world).map(({ id }): Pair => [id, idOf('seller')]),
    [idOf('buyer'), idOf('seller')],
    [idOf('buyer'), idOf('shop')],
    [idOf('seller'), idOf('shop')],
  ];
}

function seedBlocks(world: World): Pair[] {
  const blocker = world.people.named('blocker').id;
  return [...crowd(world).map(({ id }): Pair => [blocker, id]), [blocker, world.people.named('buyer').id]];
}

export const follows = worldState((world) => new Relation(seedFollows(world)), 'follows');

export const blocks = worldState((world) => new Relation(seedBlocks(world)), 'blocks');

/** Whom somebody has blocked finds neither their profile nor what they sell. */
export const isBlockedBy = (viewer: Person | undefined, ownerId: number, world: World) =>
  viewer !== undefined && blocks(world).has(ownerId, viewer.id);

/** What people sell goes from sight with their account, and comes back with it. */
export const isHiddenFrom = (viewer: Person | undefined, ownerId: number, world: World) =>
  world.people.find(ownerId)?.state !== 'active' || isBlockedBy(viewer, ownerId, world);
