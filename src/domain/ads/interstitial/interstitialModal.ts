import { makeVar } from '@apollo/client/cache';
import type { AdModule } from '../modules/adModules';

interface OfferWall {
  adModule: AdModule;
  /** The screen from which the offer wall was opened. */
  originScreenName: string;
}

/** The offer wall that lies over the whole app. Its host is drawn with the other services of ads. */
export const openOfferWallVar = makeVar<OfferWall | undefined>(undefined);
