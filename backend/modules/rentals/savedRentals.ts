import { worldState } from '../../world';

interface Save {
  unitId: string;
  /** Grows with each save. Pages begin below the last one shown, so that a removed save moves nothing. */
  order: number;
}

/** The homes that people have put aside, the latest first. */
class SavedRentals {
  private readonly byOwner: Map<number, readonly Save[]>;
  private lastOrder = 0;

  constructor(seeds: Readonly<Record<number, readonly string[]>>) {
    this.byOwner = new Map();
    for (const [ownerId, unitIds] of Object.entries(seeds))
      for (const unitId of unitIds) this.add(Number(ownerId), unitId);
  }

  of(ownerId: number): readonly Save[] {
    return this.byOwner.get(ownerId) ?? [];
  }

  holds(ownerId: number, unitId: string) {
    return this.of(ownerId).some((save) => save.unitId === unitId);
  }

  add(ownerId: number, unitId: string) {
    if (this.holds(ownerId, unitId)) return;
    this.lastOrder += 1;
    this.byOwner.set(ownerId, [{ unitId, order: this.lastOrder }, ...this.of(ownerId)]);
  }

  remove(ownerId: number, unitId: string) {
    this.byOwner.set(
      ownerId,
      this.of(ownerId).filter((save) => save.unitId !== unitId),
    );
  }
}

/** Saved homes of the seeds, one of which is gone. */
const SEEDS = ['maple-court-5a', 'old-mill-row-f', 'lakeview-terrace-206', 'the-foundry-lofts-305'];

export const savedRentals = worldState(
  ({ people }) => new SavedRentals({ [people.named('buyer').id]: SEEDS }),
  'savedRentals',
);
