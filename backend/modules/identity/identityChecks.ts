import { worldState } from '../../world';

interface IdentityCheck {
  applicantId: string;
  /** When the photos were handed in; milliseconds. */
  submitted?: number;
}

/** By person: the latest check of who they are. */
export const identityChecks = worldState(() => new Map<number, IdentityCheck>(), 'identityChecks');
