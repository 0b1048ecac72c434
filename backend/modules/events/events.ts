import { readInstant } from '@/config/format/readDate';
import { photograph } from '../../pictures/photograph';
import { type World, worldState } from '../../world';
import { findZipcode } from '../location/geocoder';
import { home } from '../location/places';
import type { TownEvent } from './event';
import { type EventSeed, SEEDS } from './seeds';
import { dayIn, timeZoneOf } from './timeZones';

const FIRST_ID = 7001;

/** All that people of the town can go to, by id. */
export const events = worldState(
  (world) =>
    new Map(
      SEEDS.map((seed, index) => seedEvent(seed, String(FIRST_ID + index), world)).map((event) => [
        event.id,
        event,
      ]),
    ),
  'events',
);

function seedEvent(seed: EventSeed, id: string, { people, clock }: World): TownEvent {
  const { city = '', state, zipcode, latitude, longitude } = findZipcode(seed.zipcode) ?? home;
  const timeZone = timeZoneOf(state);
  const [from, to] = seed.time;
  const at = (days: number, time: string) =>
    readInstant(`${dayIn(timeZone, clock.fromNow({ days }))}T${time}`, timeZone)?.getTime() ?? clock.now();
  const [name] = seed.picture ? photograph(seed.picture, seed.title) : [];
  return {
    id,
    ownerId: people.named(seed.owner).id,
    title: seed.title,
    description: seed.text,
    categoryIds: seed.types,
    audience: seed.audience ?? 'all',
    price: seed.price?.toFixed(2) ?? '0',
    ticketLink: seed.tickets,
    starts: at(seed.day, from),
    ends: at(seed.day + (seed.days ?? 1) - 1, to),
    timeZone,
    place: {
      streetAddress1: seed.street,
      city,
      state,
      zipcode,
      latitude: String(latitude),
      longitude: String(longitude),
    },
    photo: name ? { name, fullResUUID: `${id}-full`, croppedUUID: `${id}-cropped` } : undefined,
    posted: clock.ago({ days: seed.postedDays }),
  };
}
