import { absentService } from './absentService';
import { connectionTo } from './connectionTo';

interface CaptureFlow {
  sdkToken: string;
  flowSteps: {
    welcome: boolean;
    captureFace: { type: 'photo' };
    captureDocument: { docType: 'DRIVING_LICENCE'; countryCode: 'USA' };
  };
  theme: 'AUTOMATIC';
  disableNFC: boolean;
}

export interface IdentityCheck {
  /**
   * Photographs a document and a face. Settles when both photos have been handed over, and rejects with an error that
   * has a `code`: "userExit" for people who close the flow before its end.
   */
  start(flow: CaptureFlow): Promise<void>;
}

const connection = connectionTo('onfido');

const load: () => Promise<IdentityCheck> = {
  vendor: async () => (await import('./vendors/onfido')).onfido,
  played: async () => (await import('./played/playedIdentityCheck')).playedIdentityCheck,
  none: absentService('The identity check'),
}[connection];

export const identityCheck = {
  isAvailable: connection !== 'none',
  start: async (flow) => (await load()).start(flow),
} satisfies IdentityCheck & { isAvailable: boolean };
