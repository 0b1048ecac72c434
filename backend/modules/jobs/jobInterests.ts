import { worldState } from '../../world';

/** By person: the disciplines that they have picked. */
export const jobInterests = worldState(() => new Map<number, readonly string[]>(), 'jobInterests');
