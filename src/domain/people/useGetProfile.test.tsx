import { screen, waitFor } from '@testing-library/react-native';
import { Text } from 'react-native';
import { openScreen, server } from '@/domain/testing/openScreen';
import { GetMerchantProfileDocument, GetProfileDocument } from '@/graphql/generated/profile-view';
import { useGetMerchantProfile } from './useGetProfile';

function Store() {
  const { data, loading } = useGetMerchantProfile({ vanityId: 'lamps' });
  return <Text>{data ? `${data.storeName} of ${data.name}, ${data.type} ${data.id}` : String(loading)}</Text>;
}

test('shows a store once the member behind it is known as well', async () => {
  let answerOwner: (() => void) | undefined;
  server.answer(GetMerchantProfileDocument, {
    profile: { id: 'm-1', storeName: 'Lamps', legacyUserOwner: 7 },
  });
  server.answer(
    GetProfileDocument,
    () =>
      new Promise((resolve) => {
        answerOwner = () => resolve({ profile: { userId: 7, name: 'Ann' } });
      }),
  );
  await openScreen(Store);
  await waitFor(() => expect(answerOwner).toBeDefined());
  expect(screen.getByText('true')).toBeOnTheScreen();
  answerOwner?.();
  expect(await screen.findByText('Lamps of Ann, merchant m-1')).toBeOnTheScreen();
  expect(server.sent('GetMerchantProfile')[0]?.variables).toEqual({ vanityUserId: 'lamps' });
  expect(server.sent('GetProfile')[0]?.variables).toEqual({ userId: 7 });
});
