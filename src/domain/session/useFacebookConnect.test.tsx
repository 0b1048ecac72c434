import { act, screen, userEvent } from '@testing-library/react-native';
import { useState } from 'react';
import { Pressable, Text } from 'react-native';
import { refusal } from '@/data/testing/fakeServer';
import { openScreen, server } from '@/domain/testing/openScreen';
import { ConnectFacebookAccountDocument } from '@/graphql/generated/account';
import { GetFederatedLoginInfoDocument } from '@/graphql/generated/sign-in';
import * as provider from '@/platform/services/played/signInProvider';
import { useFacebookConnect } from './useFacebookConnect';

const askProvider = jest.spyOn(provider, 'askProvider');
const onError = jest.fn();

function Connect() {
  const { connectFacebook } = useFacebookConnect({ onError });
  const [outcome, setOutcome] = useState('');
  const connect = async () => setOutcome(JSON.stringify(await connectFacebook()));
  return (
    <Pressable role="button" onPress={connect}>
      <Text>{outcome}</Text>
    </Pressable>
  );
}

async function connect() {
  await openScreen(Connect, { user: {} });
  const loads = server.sent('GetAuthUser').length;
  await userEvent.setup().press(screen.getByRole('button'));
  await act(async () => {});
  const { success } = JSON.parse(await screen.findByText(/success/).then(({ props }) => props.children));
  return { success, isReloaded: server.sent('GetAuthUser').length > loads };
}

beforeEach(() => {
  jest.clearAllMocks();
  server.answer(GetFederatedLoginInfoDocument, { federatedLoginInfo: { state: 'state' } });
  server.answer(ConnectFacebookAccountDocument, { connectFacebookAccount: true });
  askProvider.mockResolvedValue({ status: 'accepted', proof: 'token', name: 'Ann' });
});

test('connects the account and loads the user anew', async () => {
  expect(await connect()).toEqual({ success: true, isReloaded: true });
  expect(server.sent('ConnectFacebookAccount')[0]?.variables).toEqual({ accessToken: 'token' });
});

test('a change of mind is not reported', async () => {
  askProvider.mockResolvedValueOnce({ status: 'cancelled' });
  expect(await connect()).toEqual({ success: false, isReloaded: false });
  expect(onError).not.toHaveBeenCalled();
});

test('a refusal is reported', async () => {
  server.answer(ConnectFacebookAccountDocument, () => refusal('FACEBOOK_IN_USE'));
  expect(await connect()).toEqual({ success: false, isReloaded: false });
  expect(onError).toHaveBeenCalledTimes(1);
});
