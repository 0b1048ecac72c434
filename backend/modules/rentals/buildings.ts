import { photograph } from '../../pictures/photograph';
import type { Building, Unit } from './building';
import { awayFromHome } from './seeds/awayFromHome';
import { downtown } from './seeds/downtown';
import { suburbs } from './seeds/suburbs';

const toId = (text: string) => (text.toLowerCase().match(/[a-z0-9]+/g) ?? []).join('-');

/** What the partner offers. Nobody changes it here, so all worlds share it. */
export const buildings: readonly Building[] = [...downtown, ...suburbs, ...awayFromHome].map(
  ({ photos, units, ...building }) => {
    const id = toId(building.name);
    return {
      ...building,
      id,
      pictures: photograph(photos, building.name),
      units: units.map((unit, index) => ({
        ...unit,
        // Home ids are unique in all buildings: the app knows a home by this id alone.
        id: `${id}-${toId(unit.name ?? '') || index + 1}`,
        buildingId: id,
      })),
    };
  },
);

const units = new Map(buildings.flatMap((building) => building.units.map((unit) => [unit.id, unit])));

export const findUnit = (id: string): Unit | undefined => units.get(id);

export function buildingOf({ buildingId }: Pick<Unit, 'buildingId'>): Building {
  const building = buildings.find(({ id }) => id === buildingId);
  if (!building) throw new Error(`There is no building "${buildingId}"`);
  return building;
}

/** The building's other homes, in its own order. */
export const neighboursOf = (unit: Unit) =>
  buildingOf(unit).units.filter(({ id, state }) => id !== unit.id && state !== 'GONE');
