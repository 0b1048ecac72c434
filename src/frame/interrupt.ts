import { isCovered } from '@/kit/core/hooks/useCloseOnBackKey';

let hasInterrupted = false;

export const mayInterrupt = () => !hasInterrupted && !isCovered();

/**
 * Opens what nobody has asked for: a hint, an offer, a message of ours. Each start of the app allows one, and none
 * over a sheet or a dialog; the others wait for the next start. `open` answers whether it has opened something.
 */
export async function interrupt(open: () => boolean | Promise<boolean>): Promise<boolean> {
  if (!mayInterrupt()) return false;
  // Taken while `open` makes up its mind: two that ask at the same moment would lie over each other.
  hasInterrupted = true;
  try {
    hasInterrupted = await open();
  } catch (error) {
    hasInterrupted = false;
    throw error;
  }
  return hasInterrupted;
}

/** For questions that follow from what somebody has done: they may always come, and are enough for this start. */
export function countAsInterruption() {
  hasInterrupted = true;
}
