import { makeVar } from '@apollo/client/cache';

/** Until it is true nobody knows what the person allows, and no ad is asked for. */
export const arePrivacyChoicesKnownVar = makeVar(false);

/** Whether the ad networks can be asked. */
export const adManagerVar = makeVar<'starting' | 'configured' | 'failed'>('starting');

/** People see one ad over the whole screen per start of the app, at most. */
export const hasInterstitialAdShownVar = makeVar(false);

export const NO_PPID = '0';

/** By which Google knows the person, and nobody else does. */
export const googlePPIDVar = makeVar(NO_PPID);
