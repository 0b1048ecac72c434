type Words<Word extends string> = Readonly<Record<Word, string>>;

export const OnfidoCaptureType: Words<'PHOTO'>;
export const OnfidoCountryCode: Words<'USA'>;
export const OnfidoDocumentType: Words<'DRIVING_LICENCE'>;
export const OnfidoNFCOptions: Words<'DISABLED' | 'OPTIONAL'>;
export const OnfidoTheme: Words<'AUTOMATIC'>;

export const Onfido: {
  start: (check: {
    sdkToken: string;
    theme: string;
    nfcOption: string;
    flowSteps: {
      welcome: boolean;
      captureFace: { type: string };
      captureDocument: { docType: string; countryCode: string };
    };
  }) => Promise<unknown>;
};
