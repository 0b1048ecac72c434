import type { IdentityCheck } from '../identityCheck';
import {
  Onfido,
  OnfidoCaptureType,
  OnfidoCountryCode,
  OnfidoDocumentType,
  OnfidoNFCOptions,
  OnfidoTheme,
} from './onfidoSdk';

/** Error codes of people who leave the check. Not agreeing to it counts as leaving. */
const codesOfLeaving: readonly unknown[] = [
  'USER_LEFT_ACTIVITY',
  'USER_CONSENT_DENIED',
  'deniedConsent',
  'userExit',
];

export const onfido: IdentityCheck = {
  async start({ sdkToken, flowSteps, theme, disableNFC }) {
    const { welcome, captureDocument } = flowSteps;
    try {
      await Onfido.start({
        sdkToken,
        theme: OnfidoTheme[theme],
        nfcOption: disableNFC ? OnfidoNFCOptions.DISABLED : OnfidoNFCOptions.OPTIONAL,
        flowSteps: {
          welcome,
          captureFace: { type: OnfidoCaptureType.PHOTO },
          captureDocument: {
            docType: OnfidoDocumentType[captureDocument.docType],
            countryCode: OnfidoCountryCode[captureDocument.countryCode],
          },
        },
      });
    } catch (error) {
      const hasLeft = codesOfLeaving.includes(Object(error).code);
      throw hasLeft ? Object.assign(new Error('User left the flow'), { code: 'userExit' }) : error;
    }
  },
};
