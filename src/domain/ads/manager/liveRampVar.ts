import { makeVar } from '@apollo/client/cache';

export interface LiveRampConfigs {
  /** Whether this build works with LiveRamp for this person at all. */
  enabled: boolean;
  /** LiveRamp is enabled, and nothing that the person has chosen speaks against it. */
  shouldConfigure: boolean;
  email?: string;
  /** Ad tracking is limited by the person on the device. */
  att: boolean;
  doNotSell: boolean;
}

/** LiveRamp's settings; absent until the person's choices are known. */
export const liveRampVar = makeVar<LiveRampConfigs | undefined>(undefined);
