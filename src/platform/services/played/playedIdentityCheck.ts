import { Alert } from '../../screen/alert';
import type { IdentityCheck } from '../identityCheck';
import { record } from '../recorder';

const leftByPerson = () => Object.assign(new Error('User left the flow'), { code: 'userExit' });

/** A question stands in for the screens of Onfido. */
export const playedIdentityCheck: IdentityCheck = {
  start: ({ sdkToken: _, ...flow }) => {
    record('identityCheck', 'start', flow);
    return new Promise((resolve, reject) => {
      Alert.alert('Onfido', 'Here you would photograph your driving licence and your face.', [
        { text: 'Cancel', style: 'cancel', onPress: () => reject(leftByPerson()) },
        { text: 'Hand over', onPress: () => resolve() },
      ]);
    });
  },
};
