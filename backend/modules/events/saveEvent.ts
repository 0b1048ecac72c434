import { randomUUID } from 'node:crypto';
import { readInstant } from '@/config/format/readDate';
import type { LocalEventPostInput } from '@/graphql/generated/schema';
import type { RequestContext } from '../../context';
import { forbidden, invalidInput, notFound } from '../../errors';
import { uploadedPicture } from '../../pictures/pictureAddress';
import { uploads } from '../../pictures/uploads';
import type { EventPlace, TownEvent } from './event';
import { AUDIENCES, CATEGORIES, isChoice } from './eventChoices';
import { events } from './events';
import { timeZoneOf } from './timeZones';

const MOST_TYPES = 3;
const LONGEST_TITLE = 80;
const LONGEST_DESCRIPTION = 4000;

export function findOwnEvent(id: string, { world, requireUser }: RequestContext): TownEvent {
  const caller = requireUser();
  const event = events(world).get(id);
  if (!event) throw notFound('This event no longer exists.');
  if (event.ownerId !== caller.id) throw forbidden();
  return event;
}

/** Saves an event as it is sent: what is left out is deleted, the picture as well. */
export function saveEvent(input: LocalEventPostInput, context: RequestContext): TownEvent {
  const { world, requireUser } = context;
  const caller = requireUser();
  const earlier = input.id ? findOwnEvent(input.id, context) : undefined;
  const content = readContent(input, world.clock.now());
  const same = earlier ?? findRepeated(content, context);
  const event: TownEvent = {
    ...content,
    // Ids of deleted events are never used again: apps and links still know them.
    id: same?.id ?? randomUUID(),
    ownerId: caller.id,
    photo: takePhoto(input, same, context),
    posted: same?.posted ?? world.clock.now(),
  };
  events(world).set(event.id, event);
  return event;
}

type Content = ReturnType<typeof readContent>;

/** Finds an event that is posted again within minutes because the answer got lost. */
const findRepeated = (content: Content, { world, caller }: RequestContext) =>
  [...events(world).values()].find(
    ({ ownerId, posted, title, starts }) =>
      ownerId === caller?.id &&
      posted > world.clock.ago({ minutes: 5 }) &&
      title === content.title &&
      starts === content.starts,
  );

/** Checks an event like the app, which isn't the only one that could ask. */
function readContent(input: LocalEventPostInput, now: number) {
  const title = input.title?.trim() ?? '';
  const description = input.description?.trim() ?? '';
  if (!title || title.length > LONGEST_TITLE || !description || description.length > LONGEST_DESCRIPTION)
    throw invalidInput('Please add a title and description to your event.');

  const place = readPlace(input.location);
  const timeZone = timeZoneOf(place.state);
  const [starts, ends] = [
    [input.startDate, input.eventStartTime],
    [input.endDate, input.eventEndTime],
  ].map(([day, time]) => readInstant(`${day?.slice(0, 10)}T${time}`, timeZone)?.getTime());
  if (!starts || !ends || ends <= starts || ends <= now)
    throw invalidInput('Please check the date and time of your event.');

  const categoryIds = (input.categoryIds ?? []).filter((id) => isChoice(CATEGORIES, id));
  if (categoryIds.length === 0 || categoryIds.length > MOST_TYPES)
    throw invalidInput('Please choose one to three event types.');
  const audience = input.audiences?.[0] ?? '';
  if (!isChoice(AUDIENCES, audience)) throw invalidInput('Please select an audience.');

  const price = Number(input.minPrice);
  const ticketLink = input.ticketLink || undefined;
  if (!input.minPrice || !(price >= 0)) throw invalidInput('Please enter a valid price.');
  if (price > 0 && !ticketLink)
    throw invalidInput('An event that costs something needs a link to its tickets.');
  if (ticketLink && !/^https?:\/\/[^\s/]+\.[^\s/]+/i.test(ticketLink))
    throw invalidInput('Please check the link to the tickets.');

  return {
    title,
    description,
    categoryIds,
    audience,
    price: price === 0 ? '0' : price.toFixed(2),
    ticketLink,
    starts,
    ends,
    timeZone,
    place,
  };
}

function readPlace(location: LocalEventPostInput['location']): EventPlace {
  const { streetAddress1, streetAddress2, city, state, zipcode, latitude, longitude } = location ?? {};
  if (!streetAddress1 || !city || !state || !zipcode || !latitude || !longitude)
    throw invalidInput('Please add a location for your event.');
  return {
    streetAddress1,
    streetAddress2: streetAddress2 ?? undefined,
    city,
    state,
    zipcode,
    latitude,
    longitude,
  };
}

function takePhoto(
  { croppedUUID, fullResUUID }: LocalEventPostInput,
  earlier: TownEvent | undefined,
  { world, requireUser }: RequestContext,
): TownEvent['photo'] {
  if (!croppedUUID || !fullResUUID) return undefined;
  const known = earlier?.photo;
  if (known?.croppedUUID === croppedUUID && known.fullResUUID === fullResUUID) return known;
  const { id } = requireUser();
  for (const uuid of [croppedUUID, fullResUUID]) uploads(world).use(uuid, id);
  return { name: uploadedPicture(croppedUUID), croppedUUID, fullResUUID };
}
