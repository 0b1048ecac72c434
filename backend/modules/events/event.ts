import type { World } from '../../world';

export interface EventPlace {
  streetAddress1: string;
  streetAddress2?: string;
  city: string;
  state: string;
  zipcode: string;
  latitude: string;
  longitude: string;
}

/** Something that people can go to. */
export interface TownEvent {
  id: string;
  ownerId: number;
  title: string;
  /** As typed. */
  description: string;
  categoryIds: readonly string[];
  audience: string;
  /** Dollars: "12.50", or "0". */
  price: string;
  ticketLink?: string;
  /** Milliseconds, like all times here. */
  starts: number;
  ends: number;
  timeZone: string;
  place: EventPlace;
  photo?: { name: string; fullResUUID: string; croppedUUID: string };
  posted: number;
}

export const hasEnded = ({ ends }: TownEvent, world: World) => ends <= world.clock.now();
