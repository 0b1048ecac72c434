import { type World, worldState } from '../../world';

/** The names that people have chosen for the links to their profiles. */
const linkNames = worldState(
  ({ people }) => new Map([['farmhouse-finds', people.named('seller').id]]),
  'linkNames',
);

/** Reserved link names, which would be taken for pages of the marketplace. */
const RESERVED = ['about', 'admin', 'help', 'lindora', 'privacy', 'support', 'terms'];

/** A name of digits alone would lead to the person with this id. */
export const isLinkNameFree = (name: string, world: World) =>
  /^(?!\d+$)[a-z\d][a-z\d-]{2,29}$/i.test(name) &&
  !RESERVED.includes(name.toLowerCase()) &&
  idOfLinkName(name, world) === undefined;

export const chooseLinkName = (name: string, userId: number, world: World) =>
  linkNames(world).set(name.toLowerCase(), userId);

export const idOfLinkName = (name: string | null | undefined, world: World) =>
  linkNames(world).get(name?.toLowerCase() ?? '');

export const linkNameOf = (userId: number, world: World) =>
  [...linkNames(world)].find(([, id]) => id === userId)?.[0];
