import { act } from '@testing-library/react-native';
import { type ListingDraftStore, useListingDraft } from '@/domain/selling/draft/ListingDraftContext';
import { openScreen, server } from '@/domain/testing/openScreen';
import { GET_AUTO_CATEGORIZATION } from '@/graphql/generated/auto-categorization';
import { AUTOS_YEAR_MAKE_MODEL_QUERY } from '@/graphql/generated/autos';
import { AutoCategorizationAction } from '@/graphql/generated/schema';
import { PostFlowListingDraftProvider } from '../loading/PostFlowListingDraftProvider';
import { AutosDataProvider } from '../vehicle/AutosDataProvider';
import { useAutoCategorization } from './useAutoCategorization';

let store: ListingDraftStore;
let categorization: ReturnType<typeof useAutoCategorization>;

function Reader() {
  store = useListingDraft();
  categorization = useAutoCategorization();
  return null;
}

const ford = [
  { attributeName: 'year', attributeValue: ['2015'] },
  { attributeName: 'make', attributeValue: ['Ford'] },
  { attributeName: 'model', attributeValue: ['Focus'] },
];

beforeEach(async () => {
  server.answer(GET_AUTO_CATEGORIZATION, {
    autoCategorizeListing: {
      action: AutoCategorizationAction.Enforce,
      categoryId: '5.1',
      categoryAttributeMap: ford,
    },
  });
  await openScreen(() => (
    <PostFlowListingDraftProvider>
      <AutosDataProvider>
        <Reader />
      </AutosDataProvider>
    </PostFlowListingDraftProvider>
  ));
  const table = { title: 'Ford Focus', categoryId: '2.2', dynamicAttributes: { material: ['Wood'] } };
  act(() => store.updateDraft(table));
});

test('lets the seller go on when the catalogue of vehicles doesn’t come, and changes nothing later', async () => {
  jest.useFakeTimers();
  server.answer(AUTOS_YEAR_MAKE_MODEL_QUERY, () => new Promise(() => {}));
  let isDone = false;
  act(
    () =>
      void categorization.autoCategorizeDraft().then(() => {
        isDone = true;
      }),
  );
  await act(() => jest.advanceTimersByTimeAsync(7000));
  expect(isDone).toBe(false);
  await act(() => jest.advanceTimersByTimeAsync(1000));
  expect(isDone).toBe(true);
  expect(store.draft).toMatchObject({ categoryId: '2.2', dynamicAttributes: { material: ['Wood'] } });
  jest.useRealTimers();
});

test('a table that turns out to be a car loses what was said about the table', async () => {
  server.answer(AUTOS_YEAR_MAKE_MODEL_QUERY, {
    vehicles: {
      syncToken: '1',
      vehicleYears: [{ name: '2015', vehicleMakes: [{ name: 'Ford', vehicleModels: [{ name: 'Focus' }] }] }],
    },
  });
  await act(() => categorization.autoCategorizeDraft());
  expect(store.draft).toMatchObject({
    categoryId: '5.1',
    vehicleDetails: { year: '2015', make: 'Ford', model: 'Focus' },
  });
  expect(store.draft.dynamicAttributes).toEqual({});
});
