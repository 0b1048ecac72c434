import { Alert } from './alert';
import { openAlert, pressAlertButton } from './alert.web';

test('alerts wait for each other, and each answers once', () => {
  const answers: string[] = [];
  Alert.alert('First', 'Really?', [
    { text: 'No', style: 'cancel', onPress: () => answers.push('no') },
    { text: 'Yes', onPress: () => answers.push(`yes, then ${openAlert()?.title}`) },
  ]);
  Alert.alert('Second');

  expect(openAlert()?.title).toBe('First');
  pressAlertButton('Yes');
  expect(answers).toEqual(['yes, then Second']);
  expect(() => pressAlertButton('Yes')).toThrow('No alert with the button "Yes" is open');
  pressAlertButton('OK');
  expect(openAlert()).toBeUndefined();
});
