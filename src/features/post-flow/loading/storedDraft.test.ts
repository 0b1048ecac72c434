import { DEFAULT_DRAFT } from '@/domain/selling/draft/ListingDraft';
import { login, logout } from '@/state/slices/auth';
import { store } from '@/state/store';
import { clearPostFlowDraftDataFromDisk, readStoredDraft, savePostFlowDraftToDisk } from './storedDraft';

const lamp = { ...DEFAULT_DRAFT, postSessionId: '1', title: 'Brass lamp' };

it('stores an unfinished post for the person who writes it, and for nobody after them', async () => {
  store.dispatch(login({ jwtToken: 'jwt', refreshToken: 'refresh', djangoToken: 'django' }));
  await savePostFlowDraftToDisk(lamp);
  expect(await readStoredDraft()).toMatchObject(lamp);

  await clearPostFlowDraftDataFromDisk(true);
  store.dispatch(logout());
  await savePostFlowDraftToDisk(lamp);
  expect(await readStoredDraft()).toBeUndefined();
});
