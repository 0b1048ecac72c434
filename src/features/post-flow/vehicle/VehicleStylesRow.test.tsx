import { screen, userEvent } from '@testing-library/react-native';
import { useEffect, useEffectEvent } from 'react';
import { useListingDraft } from '@/domain/selling/draft/ListingDraftContext';
import { openScreen, server } from '@/domain/testing/openScreen';
import { GetVehicleFeaturesDocument, GetVehicleTrimsDocument } from '@/graphql/generated/autos';
import { BottomSheetModalProvider } from '@/kit/core/sheet/BottomSheetModalProvider';
import { PostFlowListingDraftProvider } from '../loading/PostFlowListingDraftProvider';
import { CarsAndTrucksAttributeEntryPoints } from './CarsAndTrucksAttributeEntryPoints';

function CivicRows() {
  const { updateDraft } = useListingDraft();
  const choose = useEffectEvent(() =>
    updateDraft({ vehicleDetails: { year: '2018', make: 'Honda', model: 'Civic' } }),
  );
  useEffect(() => choose(), []);
  return <CarsAndTrucksAttributeEntryPoints />;
}

const press = async (name: string | RegExp) =>
  userEvent.setup().press(await screen.findByRole('button', { name }));

test('one lost answer takes neither trims nor features from a car', async () => {
  const loseFirst = (operation: string) => {
    const handler = server.handlers[operation];
    server.handlers[operation] = () => {
      if (handler) server.handlers[operation] = handler;
      throw new TypeError('Network request failed');
    };
  };
  server.answer(GetVehicleTrimsDocument, {
    vehicleStyles: { trims: [{ name: 'Sport', vehicles: [{ id: '1', name: 'Sport manual' }] }] },
  });
  server.answer(GetVehicleFeaturesDocument, {
    vehicleFeatures: {
      optionCategories: [{ label: 'Comfort', options: [{ key: 'roof', label: 'Sunroof' }] }],
    },
  });
  loseFirst('GetVehicleTrims');
  loseFirst('GetVehicleFeatures');
  await openScreen(() => (
    <PostFlowListingDraftProvider>
      <BottomSheetModalProvider portal={false}>
        <CivicRows />
      </BottomSheetModalProvider>
    </PostFlowListingDraftProvider>
  ));

  await press(/^Trim/);
  await userEvent.setup().press(await screen.findByRole('radio', { name: 'Sport manual' }));
  await press(/^Features/);
  await press('Try again');
  expect(await screen.findByText('Sunroof')).toBeOnTheScreen();
});
