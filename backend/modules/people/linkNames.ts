import { type World, worldState } from '../../world';

/** The names that people have chosen for the links to their profiles. */
const linkNames = worldState(({ people }) => new Map([['farmhouse-finds', people.named('seller').id]]));

export const idOfLinkName = (name: string | null | undefined, world: World) =>
  linkNames(world).get(name?.toLowerCase() ?? '');

export const linkNameOf = (userId: number, world: World) =>
  [...linkNames(world)].find(([, id]) => id === userId)?.[0];
