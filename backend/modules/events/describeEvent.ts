import type { RequestContext } from '../../context';
import type { Answered } from '../../graphql/resolvers';
import { html } from '../../pages/html';
import { pictureAddress } from '../../pictures/pictureAddress';
import { hasEnded, type TownEvent } from './event';
import { AUDIENCES, CATEGORIES, isChoice } from './eventChoices';
import { dayIn } from './timeZones';

const NEW_DAYS = 3;
const PICTURE = { width: 800, height: 450 };

/** What every list and page tells of an event. */
export function describeEvent(event: TownEvent, context: RequestContext) {
  const { world } = context;
  const { city, state } = event.place;
  const categories = event.categoryIds.flatMap((id) => (isChoice(CATEGORIES, id) ? CATEGORIES[id] : []));
  return {
    id: event.id,
    ownerId: event.ownerId,
    title: event.title,
    startDate: new Date(event.starts).toISOString(),
    endDate: new Date(event.ends).toISOString(),
    timeZone: event.timeZone,
    neighborhood: `${city}, ${state}`,
    pills: event.posted > world.clock.ago({ days: NEW_DAYS }) ? ['New'] : [],
    category: categories[0],
    categories,
    feedImageUrl: event.photo && pictureAddress(context.origin, event.photo.name, PICTURE),
    formattedDate: formatDate(event, world.clock.now()),
  };
}

/** In the event's own zone: "Sat, Jun 6", or "Jun 6 - Jun 8". */
function formatDate({ starts, ends, timeZone }: TownEvent, now: number) {
  const write = (time: number, options: Intl.DateTimeFormatOptions) =>
    // `Intl` puts a narrow blank before "PM" in some versions.
    new Intl.DateTimeFormat('en-US', { timeZone, ...options }).format(time).replace(/\s/g, ' ');
  const [firstDay, lastDay, today] = [starts, ends, now].map((time) => dayIn(timeZone, time));
  const monthDay = { month: 'short', day: 'numeric' } as const;
  const clock = { hour: 'numeric', minute: '2-digit' } as const;
  return {
    date:
      firstDay === lastDay
        ? write(starts, { weekday: 'short', ...monthDay })
        : `${write(starts, monthDay)} - ${write(ends, monthDay)}`,
    time: `${write(starts, clock)} - ${write(ends, clock)}`,
    month: write(starts, { month: 'short' }),
    dayOfMonth: write(starts, { day: 'numeric' }),
    dayOfWeek: write(starts, { weekday: 'short' }),
    isToday: Boolean(firstDay && lastDay && today && firstDay <= today && today <= lastDay),
  };
}

const joinAddress = ({ place }: TownEvent) =>
  `${place.streetAddress1}, ${place.city}, ${place.state} ${place.zipcode}`;

const writeDay = (time: number) =>
  new Date(time).toLocaleDateString('en-US', { month: 'short', day: 'numeric', year: 'numeric' });

export function describePage(event: TownEvent, context: RequestContext): Answered<'LocalEventDetails'> {
  const { feedImageUrl, ...facts } = describeEvent(event, context);
  const isFree = event.price === '0';
  return {
    ...facts,
    detailImageUrl: feedImageUrl,
    description: event.description
      .split('\n')
      .map((line) => html`${line}`.markup)
      .join('<br>'),
    address: joinAddress(event),
    ticketLink: event.ticketLink,
    isEventFree: isFree,
    price: isFree ? 'Free' : `$${event.price.replace(/\.00$/, '')}`,
    minimumAge: isChoice(AUDIENCES, event.audience) ? AUDIENCES[event.audience] : undefined,
    postedDate: writeDay(event.posted),
    hasEnded: hasEnded(event, context.world),
    ownerProfile: context.world.people.find(event.ownerId),
  };
}

/** An event as its poster manages and edits it. */
export function describeOwnEvent(event: TownEvent, context: RequestContext): Answered<'MyLocalEvent'> {
  const { photo, place, categoryIds, audience, price, description, ticketLink } = event;
  const facts = describeEvent(event, context);
  const isOver = hasEnded(event, context.world);
  return {
    ...facts,
    description,
    ticketLink,
    categoryIds,
    price,
    audiences: audience,
    address: joinAddress(event),
    location: place,
    createdDate: writeDay(event.posted),
    hasEnded: isOver,
    status: isOver ? 'INACTIVE' : 'ACTIVE',
    fullResImage: photo && { uuid: photo.fullResUUID, url: facts.feedImageUrl },
    croppedImage: photo && { uuid: photo.croppedUUID, url: facts.feedImageUrl },
  };
}
