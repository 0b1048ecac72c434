import { makeVar } from '@apollo/client/cache';

/** Privacy choices: until they are known, no ad is asked for. */
export const arePrivacyChoicesKnownVar = makeVar(false);

/** Whether the ad networks can be asked. */
export const adManagerVar = makeVar<'starting' | 'configured' | 'failed'>('starting');

/** Interstitial ads: people see one per start of the app, at most. */
export const hasInterstitialAdShownVar = makeVar(false);

export const NO_PPID = '0';

/** The PPID, by which Google knows the person, and nobody else does. */
export const googlePPIDVar = makeVar(NO_PPID);
