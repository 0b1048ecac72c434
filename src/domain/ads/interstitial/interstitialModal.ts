import { makeVar } from '@apollo/client/cache';
import type { AdModule } from '../modules/adModules';

interface OfferWall {
  adModule: AdModule;
  /** From where it was opened. */
  originScreenName: string;
}

/** The offers that lie over the whole app. Their host is drawn with the other services of ads. */
export const openOfferWallVar = makeVar<OfferWall | undefined>(undefined);
