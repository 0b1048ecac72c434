import { screen, userEvent } from '@testing-library/react-native';
import { openScreen, server } from '@/domain/testing/openScreen';
import { AffirmRejectDialogScreen } from '@/frame/dialogs/AffirmRejectDialogScreen';
import {
  ACCOUNT_REGISTER_VANITY_URL_MUTATION,
  ACCOUNT_VANITY_URL_CHECK_QUERY,
  ACCOUNT_VANITY_URL_QUERY,
} from '@/graphql/generated/vanity-url';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import { AccountVanityUrlScreen } from './AccountVanityUrlScreen';

async function open() {
  await openScreen(AccountVanityUrlScreen, {
    route: LDNavigableRoute.VanityUrl,
    user: {},
    screens: { [LDNavigableRoute.AffirmRejectDialog]: AffirmRejectDialogScreen },
  });
  return userEvent.setup();
}

test('says while people type what is wrong with a name, and registers a good one for good', async () => {
  let url: string | undefined;
  server.answer(ACCOUNT_VANITY_URL_QUERY, () => ({ vanityUrl: url ? { url } : null }));
  server.answer(ACCOUNT_VANITY_URL_CHECK_QUERY, (asked) => ({
    vanityUrlCheck: { available: asked.url !== 'taken' },
  }));
  server.answer(ACCOUNT_REGISTER_VANITY_URL_MUTATION, (sent) => {
    url = `https://lindora.test/p/${sent.url}`;
    return { registerVanityUrl: true };
  });
  const user = await open();
  const field = await screen.findByLabelText('Profile link');
  const enter = async (text: string) => {
    await user.clear(field);
    await user.paste(field, text);
  };

  await enter('ab');
  expect(await screen.findByText(/Must be 3 characters or more/)).toBeOnTheScreen();
  await enter('-abc');
  expect(await screen.findByText(/Use at least two letters or numbers/)).toBeOnTheScreen();
  expect(server.sent('AccountVanityUrlCheck')).toEqual([]);
  await enter('taken');
  expect(await screen.findByText(/This link isn’t available/)).toBeOnTheScreen();
  expect(screen.getByRole('button', { name: 'Create link' })).toBeDisabled();

  await enter('maya ');
  expect(field).toHaveDisplayValue('maya-');
  await enter('maya-sells');
  await user.press(await screen.findByRole('button', { name: 'Create link', disabled: false }));
  await user.press(await screen.findByRole('button', { name: 'Continue' }));
  expect(await screen.findByText('https://lindora.test/p/maya-sells')).toBeOnTheScreen();
});

test('looks again by itself whether a name is free when the connection was lost', async () => {
  server.answer(ACCOUNT_VANITY_URL_QUERY, { vanityUrl: null });
  await open();
  const field = await screen.findByLabelText('Profile link');
  jest.useFakeTimers();
  await userEvent.setup().paste(field, 'maya-sells');
  expect(await screen.findByText(/We couldn’t check/)).toBeOnTheScreen();

  server.answer(ACCOUNT_VANITY_URL_CHECK_QUERY, { vanityUrlCheck: { available: true } });
  expect(
    await screen.findByRole('button', { name: 'Create link', disabled: false }, { timeout: 5000 }),
  ).toBeOnTheScreen();
});

test('does not take a lost connection for a missing link', async () => {
  const user = await open();
  const retry = await screen.findByRole('button', { name: 'Try again' });
  expect(screen.queryByLabelText('Profile link')).not.toBeOnTheScreen();

  server.answer(ACCOUNT_VANITY_URL_QUERY, { vanityUrl: { url: 'https://lindora.test/p/maya' } });
  await user.press(retry);
  expect(await screen.findByText('https://lindora.test/p/maya')).toBeOnTheScreen();
});
