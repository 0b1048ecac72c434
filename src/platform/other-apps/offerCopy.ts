import { Alert } from '../screen/alert';
import { clipboard } from './clipboard';

/** Shows a text that a phone would hand to another app, and lets the person copy it. Answers whether they did. */
export const offerCopy = (title: string, text: string): Promise<boolean> =>
  new Promise((resolve, reject) => {
    const copy = () => clipboard.setText(text).then(() => resolve(true), reject);
    Alert.alert(title, text, [
      { text: 'Close', style: 'cancel', onPress: () => resolve(false) },
      { text: 'Copy', onPress: copy },
    ]);
  });
