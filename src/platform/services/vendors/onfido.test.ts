import { onfido } from './onfido';
import { Onfido } from './onfidoSdk';

jest.mock('@onfido/react-native-sdk', () => {
  // Each of its words stands for itself.
  const words = new Proxy({}, { get: (_, word) => word });
  return {
    Onfido: { start: jest.fn() },
    OnfidoCaptureType: words,
    OnfidoCountryCode: words,
    OnfidoDocumentType: words,
    OnfidoNFCOptions: words,
    OnfidoTheme: words,
  };
});

const answers = jest.mocked(Onfido.start);

const start = () =>
  onfido.start({
    sdkToken: 'token',
    flowSteps: {
      welcome: true,
      captureFace: { type: 'photo' },
      captureDocument: { docType: 'DRIVING_LICENCE', countryCode: 'USA' },
    },
    theme: 'AUTOMATIC',
    disableNFC: true,
  });

test('photographs a licence and a face, in Onfido’s own words', async () => {
  answers.mockResolvedValue({});
  await start();
  expect(answers).toHaveBeenCalledWith({
    sdkToken: 'token',
    theme: 'AUTOMATIC',
    nfcOption: 'DISABLED',
    flowSteps: {
      welcome: true,
      captureFace: { type: 'PHOTO' },
      captureDocument: { docType: 'DRIVING_LICENCE', countryCode: 'USA' },
    },
  });
});

test.each([
  ['userExit', 'userExit'],
  ['deniedConsent', 'userExit'],
  ['USER_LEFT_ACTIVITY', 'userExit'],
  ['USER_CONSENT_DENIED', 'userExit'],
  ['error', 'error'],
])('tells people who leave from a failure: %s', async (code, told) => {
  answers.mockRejectedValue(Object.assign(new Error(), { code }));
  await expect(start()).rejects.toMatchObject({ code: told });
});
