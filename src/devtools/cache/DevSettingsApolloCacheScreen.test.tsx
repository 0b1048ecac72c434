import { act, fireEvent, screen } from '@testing-library/react-native';
import { openScreen, server } from '@/domain/testing/openScreen';
import {
  GetPreferencesAndAffinitiesDocument,
  useGetPreferencesAndAffinitiesQuery,
} from '@/graphql/generated/affinities';
import { Text } from '@/kit/core/Text';
import { clipboard } from '@/platform/other-apps/clipboard';
import { openAlert, pressAlertButton } from '@/platform/screen/alert.web';
import { DevSettingsApolloCacheScreen } from './DevSettingsApolloCacheScreen';

const FIELD = /^preferencesAndAffinities/;

/** A screen of the app below the sheet. */
function Names() {
  const { data } = useGetPreferencesAndAffinitiesQuery({ variables: { version: 4 } });
  const names = data?.preferencesAndAffinities?.affinities?.map(({ name }) => name);
  return (
    <>
      <Text testId="names">{names?.join()}</Text>
      {data && <DevSettingsApolloCacheScreen />}
    </>
  );
}

const press = (name: string | RegExp, role = 'button') => fireEvent.press(screen.getByRole(role, { name }));

async function confirm(name: string) {
  press(name);
  await act(async () => pressAlertButton('Continue'));
}

test('objects can be replaced and forgotten, and the app shows it', async () => {
  server.answer(GetPreferencesAndAffinitiesDocument, {
    preferencesAndAffinities: { affinities: [{ id: 'a', name: 'Bikes' }], userSelectedPreferences: [] },
  });
  await openScreen(Names);
  fireEvent.changeText(await screen.findByLabelText('Search for anything'), 'PREFERENCES');
  expect(screen.getByRole('button', { name: FIELD })).toBeOnTheScreen();

  press('References', 'tab');
  press('UserAffinity:a');
  jest.spyOn(clipboard, 'getText').mockResolvedValueOnce('{"name":"Boats"}').mockResolvedValueOnce('Boats');
  await confirm('Paste');
  expect(screen.getByTestId('names')).toHaveTextContent('Boats');
  await confirm('Paste');
  expect(openAlert()?.title).toBe("This can't be pasted");
  await act(async () => pressAlertButton('OK'));

  await confirm('Delete');
  expect(screen.queryByText('UserAffinity:a')).not.toBeOnTheScreen();
});

/** Asks the same twice, with other variables. */
function Answers() {
  const { data } = useGetPreferencesAndAffinitiesQuery({ variables: { version: 4 } });
  const other = useGetPreferencesAndAffinitiesQuery({ variables: { version: 5 }, skip: !data });
  return other.data && <DevSettingsApolloCacheScreen />;
}

test('one answer of a query is forgotten, and those to other variables stay', async () => {
  server.answer(GetPreferencesAndAffinitiesDocument, {
    preferencesAndAffinities: { affinities: [], userSelectedPreferences: [] },
  });
  await openScreen(Answers);
  await screen.findByLabelText('Search for anything');
  server.answer(GetPreferencesAndAffinitiesDocument, () => new Promise(() => undefined));
  press(/^preferencesAndAffinities.*5/);
  await confirm('Delete');
  expect(screen.getByRole('button', { name: /^preferencesAndAffinities.*4/ })).toBeOnTheScreen();
  expect(screen.queryByRole('button', { name: /^preferencesAndAffinities.*5/ })).not.toBeOnTheScreen();
});
