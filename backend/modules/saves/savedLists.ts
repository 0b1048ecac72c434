import { notFound } from '../../errors';
import { type World, worldState } from '../../world';
import { listings } from '../listings/listings';

export interface SavedList {
  id: string;
  ownerId: number;
  name: string;
  /** Item ids, the latest first. */
  items: readonly number[];
}

/** What people have put aside. Everybody has one list from the start, which a tap on the heart fills. */
class SavedLists {
  private readonly byId = new Map<string, SavedList>();
  private lastId = 0;

  constructor(world: World) {
    const buyer = world.people.named('buyer').id;
    this.put({ ...this.quickSave(buyer), items: seedItems(world, buyer) });
  }

  of(ownerId: number): SavedList[] {
    const others = [...this.byId.values()].filter((list) => list.ownerId === ownerId && !isQuickSave(list));
    return [this.quickSave(ownerId), ...others.reverse()];
  }

  /** The owner's list; those of others lead nowhere. */
  find(id: string, ownerId: number): SavedList {
    const list = this.of(ownerId).find((one) => one.id === id);
    if (!list) throw notFound('This list no longer exists.');
    return list;
  }

  /** What anybody has put aside. */
  allItems(): number[] {
    return [...new Set([...this.byId.values()].flatMap(({ items }) => items))];
  }

  holds(ownerId: number, itemId: number) {
    return this.of(ownerId).some(({ items }) => items.includes(itemId));
  }

  /** Creates a list. An empty one of the same name is the first try, whose answer got lost. */
  create(ownerId: number, name: string) {
    const known = this.of(ownerId).find(
      (list) => !isQuickSave(list) && list.name === name && list.items.length === 0,
    );
    if (known) return known;
    this.lastId += 1;
    return this.put({ id: `list-${this.lastId}`, ownerId, name, items: [] });
  }

  rename(list: SavedList, name: string) {
    return this.put({ ...list, name });
  }

  add(list: SavedList, itemId: number) {
    return this.put({ ...list, items: [itemId, ...list.items.filter((id) => id !== itemId)] });
  }

  remove(list: SavedList, itemId: number) {
    return this.put({ ...list, items: list.items.filter((id) => id !== itemId) });
  }

  delete({ id }: SavedList) {
    this.byId.delete(id);
  }

  private quickSave(ownerId: number): SavedList {
    const id = `quicksave-${ownerId}`;
    return this.byId.get(id) ?? { id, ownerId, name: 'Saved items', items: [] };
  }

  private put(list: SavedList) {
    this.byId.set(list.id, list);
    return list;
  }
}

/** The app knows this list by the beginning of its id. */
export const isQuickSave = ({ id }: SavedList) => id.startsWith('quicksave');

/** Saved items of the seeds: three pages, with one that is sold and one that was taken back. */
function seedItems(world: World, ownerId: number): number[] {
  const others = listings(world)
    .all()
    .filter(({ sellerId }) => sellerId !== ownerId);
  const take = (state: string, count: number) =>
    others
      .filter((listing) => listing.state === state)
      .slice(0, count)
      .map(({ id }) => id);
  return [...take('LISTED', 8), ...take('SOLD', 1), ...take('UNLISTED', 1), ...take('LISTED', 43).slice(8)];
}

export const savedLists = worldState((world) => new SavedLists(world), 'savedLists');
