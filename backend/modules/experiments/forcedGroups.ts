import { createHash } from 'node:crypto';
import { HEADER_DEVICE_TOKEN } from '@/config/headers/names';
import type { RequestContext } from '../../context';
import { type World, worldState } from '../../world';
import type { Experiment } from './experimentGroups';

type Groups = ReadonlyMap<string, string>;

/** By device or person, as they are known here, the group of each experiment that a developer has put them into. */
const forcedGroups = worldState(() => ({ byIdentity: new Map<string, Groups>() }), 'forced groups');

export function changeGroups(world: World, identity: string, change: (groups: Map<string, string>) => void) {
  const { byIdentity } = forcedGroups(world);
  const groups = new Map(byIdentity.get(identity));
  change(groups);
  byIdentity.set(identity, groups);
}

const hash = (id: string | undefined | null) =>
  id ? createHash('sha256').update(id).digest('hex') : undefined;

/** How the asking device and person are known. */
export const identitiesOf = ({ headers, caller }: Pick<RequestContext, 'headers' | 'caller'>) => ({
  deviceID: hash(headers.get(HEADER_DEVICE_TOKEN)),
  userID: hash(caller && String(caller.id)),
});

type Identities = Partial<Record<Experiment['idType'], unknown>>;

export function forcedGroupOf(
  { world }: Pick<RequestContext, 'world'>,
  { id, idType }: Experiment,
  identities: Identities,
) {
  const identity = identities[idType];
  return typeof identity === 'string' ? forcedGroups(world).byIdentity.get(identity)?.get(id) : undefined;
}
