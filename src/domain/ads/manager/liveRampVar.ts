import { makeVar } from '@apollo/client/cache';

export interface LiveRampConfigs {
  /** Whether this build works with LiveRamp for this person at all. */
  enabled: boolean;
  /** It does, and nothing that the person has chosen speaks against it. */
  shouldConfigure: boolean;
  email?: string;
  /** The person limits ad tracking on the device. */
  att: boolean;
  doNotSell: boolean;
}

/** Absent until the person's choices are known. */
export const liveRampVar = makeVar<LiveRampConfigs | undefined>(undefined);
