import { Alert } from '../alert';
import { record } from './recorder';

interface CaptureFlow {
  sdkToken: string;
  flowSteps: {
    welcome: boolean;
    captureFace: { type: 'photo' };
    captureDocument: { docType: 'DRIVING_LICENCE'; countryCode: string };
  };
  theme: 'AUTOMATIC';
  disableNFC: boolean;
}

/** Told when the person closes the flow before its end. */
const leftByPerson = () => Object.assign(new Error('User left the flow'), { code: 'userExit' });

/**
 * Photographs a document and a face in the screens of Onfido, whose package isn't part of this build: a question
 * stands in for them. Settles when both photos have been handed over, and rejects with an error that has a `code`.
 */
export const identityCheck = {
  start: ({ sdkToken: _, ...flow }: CaptureFlow) => {
    record('identityCheck', 'start', flow);
    return new Promise<void>((resolve, reject) => {
      Alert.alert('Onfido', 'Here you would photograph your driving licence and your face.', [
        { text: 'Cancel', style: 'cancel', onPress: () => reject(leftByPerson()) },
        { text: 'Hand over', onPress: () => resolve() },
      ]);
    });
  },
};
