import { act } from '@testing-library/react-native';
import { openScreen, server } from '@/domain/testing/openScreen';
import { AUTOS_YEAR_MAKE_MODEL_QUERY } from '@/graphql/generated/autos';
import { asyncStore } from '@/platform/storage/asyncStore';
import { AutosDataProvider, useAutosData } from './AutosDataProvider';

let autos: ReturnType<typeof useAutosData>;

function Reader() {
  autos = useAutosData();
  return null;
}

test('asks for the vehicles where the stored ones can’t be read', async () => {
  const read = jest.spyOn(asyncStore, 'getItem').mockRejectedValue(new Error('Row too big to fit'));
  server.answer(AUTOS_YEAR_MAKE_MODEL_QUERY, { vehicles: { vehicleYears: [{ name: '2015' }] } });
  await openScreen(() => (
    <AutosDataProvider>
      <Reader />
    </AutosDataProvider>
  ));
  await act(async () => void (await autos.fetchAutosDataIfNeeded()));
  read.mockRestore();
  expect(autos.vehicleYears).toMatchObject([{ name: '2015' }]);
  expect(autos.error).toBeUndefined();
});
