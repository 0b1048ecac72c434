import { renderHook, waitFor } from '@testing-library/react-native';
import { ListingCondition } from '@/graphql/generated/schema';
import { buildDefaultListingDraft } from './buildDefaultListingDraft';
import {
  clearListingPreferences,
  getListingPreferences,
  saveListingPreferences,
  useListingDraftPreferencesFetchOnce,
} from './listingPreferences';
import { allPhotoDirectoriesOf } from './photoDirectory';

const home = { lat: 41.9, lon: -87.6, zipcode: '60601' };

test('a new posting starts where the last one was, until the user logs out', async () => {
  saveListingPreferences({ location: home, condition: ListingCondition.New });
  const [first, second] = [buildDefaultListingDraft(), buildDefaultListingDraft()];
  expect(first).toMatchObject({ location: home, condition: 'NEW', shippingToggled: true });
  expect(second.postSessionId).not.toBe(first.postSessionId);

  await clearListingPreferences();
  renderHook(useListingDraftPreferencesFetchOnce);
  await waitFor(() => expect(getListingPreferences()).toBeUndefined());
  expect(buildDefaultListingDraft()).toMatchObject({ location: {}, condition: 'USED' });
});

test('keeps the photos of each kind of posting apart, as one is emptied once it is posted', () => {
  expect(new Set(allPhotoDirectoriesOf('7')).size).toBe(3);
});
