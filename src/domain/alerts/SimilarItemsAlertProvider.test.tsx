import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import { Text } from 'react-native';
import { refusal } from '@/data/testing/fakeServer';
import { openScreen, server, signIn } from '@/domain/testing/openScreen';
import { CreateSearchAlertDocument, DeleteSearchAlertByIdDocument } from '@/graphql/generated/search-alerts';
import { GetSimilarListingsAlertIdDocument } from '@/graphql/generated/similar-items-alert';
import { Button } from '@/kit/core/Button';
import { navigationRef } from '@/navigation/navigationRef';
import { readRouteParams } from '@/navigation/readRouteParams';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import { useProvideSimilarItemsAlert } from './SimilarItemsAlertContext';
import { SimilarItemsAlertProvider } from './SimilarItemsAlertProvider';

function Controls() {
  const { similarItemsAlertId, saveSimilarItemsAlert, handleItemSaveStateChanged } =
    useProvideSimilarItemsAlert();
  const actions = {
    Set: () => saveSimilarItemsAlert(),
    'Item saved': () => handleItemSaveStateChanged(true, 1),
    'Item left its last list': () => handleItemSaveStateChanged(false, 0),
  };
  return (
    <>
      <Text>{`Alert: ${similarItemsAlertId}`}</Text>
      {Object.entries(actions).map(([label, run]) => (
        <Button key={label} onClick={run}>
          {label}
        </Button>
      ))}
    </>
  );
}

const Item = () => (
  <SimilarItemsAlertProvider listingId="clock-1">
    <Controls />
  </SimilarItemsAlertProvider>
);

const press = (name: string) => userEvent.setup().press(screen.getByRole('button', { name }));

const sentActor = () => {
  const params = server.sent('CreateSearchAlert')[0]?.variables.searchParams as {
    key: string;
    value: string;
  }[];
  return params.find(({ key }) => key === 'actor')?.value;
};

beforeEach(() => {
  server.answer(GetSimilarListingsAlertIdDocument, { similarListingAlert: { id: '1', alertId: null } });
  server.answer(DeleteSearchAlertByIdDocument, { deleteSearchAlert: 'alert-1' });
});

it('removes an alert that is unwanted before it has been set', async () => {
  let finish = () => {};
  server.answer(CreateSearchAlertDocument, async () => {
    await new Promise<void>((resolve) => (finish = resolve));
    return { createSearchAlert: 'alert-1' };
  });
  await openScreen(Item, { user: {} });
  await press('Item saved');
  expect(await screen.findByText('Alert: temp-id')).toBeOnTheScreen();
  await press('Item left its last list');
  expect(server.sent('DeleteSearchAlertById')).toEqual([]);
  await act(async () => finish());
  await waitFor(() =>
    expect(server.sent('DeleteSearchAlertById')).toMatchObject([{ variables: { id: 'alert-1' } }]),
  );
  expect(await screen.findByText('Alert: null')).toBeOnTheScreen();
  expect(sentActor()).toBe('system');
});

it('learns of an alert that was set elsewhere before it removes it', async () => {
  server.answer(CreateSearchAlertDocument, () =>
    refusal(400, 'Saved search already exists', {
      originalError: { code: 400, error: { description: 'Saved search already exists' } },
    }),
  );
  await openScreen(Item, { user: {} });
  await press('Set');
  expect(await screen.findByText('This alert is already set')).toBeOnTheScreen();
  server.answer(GetSimilarListingsAlertIdDocument, { similarListingAlert: { id: '1', alertId: 'alert-9' } });
  await press('Remove');
  expect(await screen.findByText('Alert removed')).toBeOnTheScreen();
  expect(server.sent('DeleteSearchAlertById')).toMatchObject([{ variables: { id: 'alert-9' } }]);
});

it('asks for the sign-in, and then sets the alert', async () => {
  server.answer(CreateSearchAlertDocument, { createSearchAlert: 'alert-1' });
  await openScreen(Item, { leadsTo: [LDNavigableRoute.AuthStack] });
  await press('Set');
  expect(await screen.findByText(/^\/auth /)).toBeOnTheScreen();
  expect(server.sent('CreateSearchAlert')).toEqual([]);

  const { params } = readRouteParams(navigationRef.getCurrentRoute()?.params) as {
    params: { onSuccessfulAuth: () => void };
  };
  await act(async () => {
    signIn();
    navigationRef.goBack();
    params.onSuccessfulAuth();
  });
  expect(await screen.findByText('Alert: alert-1')).toBeOnTheScreen();
  expect(sentActor()).toBe('user');
});
