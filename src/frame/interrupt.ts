import { isCovered } from '@/kit/core/hooks/useCloseOnBackKey';

let hasInterrupted = false;

export const mayInterrupt = () => !hasInterrupted && !isCovered();

/**
 * Opens what nobody has asked for: a hint, an offer, a message of ours. Each start of the app allows one, and none
 * over a sheet or a dialog; the others wait for the next start. `open` answers whether it has opened something.
 */
export async function interrupt(open: () => boolean | Promise<boolean>): Promise<boolean> {
  if (!mayInterrupt()) return false;
  // Marked before `open` has decided: two interruptions at the same moment would lie over each other.
  hasInterrupted = true;
  try {
    hasInterrupted = await open();
  } catch (error) {
    hasInterrupted = false;
    throw error;
  }
  return hasInterrupted;
}

/** Counts a question that people caused as this start's interruption. Such questions may always come. */
export function countAsInterruption() {
  hasInterrupted = true;
}
