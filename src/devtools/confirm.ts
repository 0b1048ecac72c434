import { Alert } from '@/platform/screen/alert';

/** Asks before something is overwritten or lost. */
export const confirm = (title: string, message: string, onContinue: () => void) =>
  Alert.alert(title, message, [
    { text: 'Continue', style: 'destructive', onPress: onContinue },
    { text: 'Cancel', style: 'cancel' },
  ]);
