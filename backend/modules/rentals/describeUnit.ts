import type { RequestContext } from '../../context';
import type { Answered } from '../../graphql/resolvers';
import { pictureAddress } from '../../pictures/pictureAddress';
import { findZipcode } from '../location/geocoder';
import type { Building, Unit } from './building';
import { buildingOf } from './buildings';
import { floorPlanPath } from './floorPlans';
import { savedRentals } from './savedRentals';

const THUMBNAIL = { width: 600, height: 330 };
const DETAIL = { width: 1200, height: 900 };

const describeImage = (origin: string, name: string) => ({
  id: name,
  thumbnail: pictureAddress(origin, name, THUMBNAIL),
  detail: pictureAddress(origin, name, DETAIL),
});

/** A home with its building, without its neighbours. */
export function describeUnit(unit: Unit, { world, caller, origin }: RequestContext): Answered<'RentalUnit'> {
  const building = buildingOf(unit);
  const [picture] = building.pictures;
  const available = unit.state === undefined;
  const size = { bedrooms: String(unit.beds), bathrooms: String(unit.baths) };
  const plan = unit.squareFeet === undefined ? undefined : origin + floorPlanPath(unit);
  return {
    id: unit.id,
    name: unit.name,
    rent: unit.rent,
    ...size,
    amenities: unit.amenities ?? [],
    available,
    pills: building.pets ? ['Pets allowed'] : [],
    image: picture ? describeImage(origin, picture) : null,
    property: describeBuilding(building, origin),
    floorPlan: {
      id: `${unit.id}-plan`,
      name: unit.name,
      ...size,
      squareFeet: unit.squareFeet,
      availableUnits: available ? 1 : 0,
      image: plan ? { id: `${unit.id}-plan`, thumbnail: `${plan}?w=200`, detail: `${plan}?w=1000` } : null,
    },
    partner: 'apartment_list',
    saved: caller !== undefined && savedRentals(world).holds(caller.id, unit.id),
    isFanout: false,
  };
}

function describeBuilding(building: Building, origin: string): Answered<'RentalProperty'> {
  const { position, parking, fees = {} } = building;
  const place = findZipcode(building.zipcode);
  return {
    id: building.id,
    name: building.name,
    description: building.text,
    location: position && { latitude: String(position[0]), longitude: String(position[1]) },
    address: {
      street: building.street,
      city: place?.city ?? '',
      state: place?.state ?? '',
      zipCode: building.zipcode,
    },
    images: building.pictures.map((name) => describeImage(origin, name)),
    amenities: building.amenities,
    fees: Object.entries(fees).map(([label, value]) => ({ label, value })),
    petPolicy: building.pets === undefined ? null : { allowed: building.pets },
    parking: parking && { details: parking.details ?? [], comment: parking.comment },
    yearBuilt: building.built,
    unitCount: building.homes,
  };
}
