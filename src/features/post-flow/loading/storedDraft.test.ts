import { DEFAULT_DRAFT } from '@/domain/selling/draft/ListingDraft';
import { photoDirectoryOf } from '@/domain/selling/draft/photoDirectory';
import { ownerlessPost } from '@/domain/selling/draft/storedPost';
import { photoFiles } from '@/platform/photos/photoFiles';
import { login, logout } from '@/state/slices/auth';
import { store } from '@/state/store';
import { forgetPostedDraft, readStoredDraft, saveDraft } from './storedDraft';

const lamp = { ...DEFAULT_DRAFT, postSessionId: '1', title: 'Brass lamp' };
const chair = { ...DEFAULT_DRAFT, postSessionId: '2', title: 'Oak chair' };

function signIn(userId: string) {
  store.dispatch(logout());
  const jwtToken = `.${btoa(JSON.stringify({ user_id: userId }))}.`;
  store.dispatch(login({ jwtToken, refreshToken: 'refresh', djangoToken: 'django' }));
}

const removeAll = jest.spyOn(photoFiles, 'removeAll').mockResolvedValue();
beforeEach(() => removeAll.mockClear());

it('gives an unfinished post to the person who writes it, and to nobody else', async () => {
  signIn('7');
  await saveDraft(lamp);
  signIn('8');
  expect(await readStoredDraft()).toBeUndefined();
  await saveDraft(chair);
  signIn('7');
  expect(await readStoredDraft()).toMatchObject(lamp);

  store.dispatch(logout());
  await saveDraft(chair);
  expect(await readStoredDraft()).toBeUndefined();
  signIn('7');
  expect(await readStoredDraft()).toMatchObject(lamp);
});

it('hands the post of an older version to whoever is there, once', async () => {
  signIn('9');
  await ownerlessPost.setItem(lamp);
  expect(await readStoredDraft()).toMatchObject(lamp);
  signIn('10');
  expect(await readStoredDraft()).toBeUndefined();
});

it.each([
  ['itself', lamp, 'new', undefined, [photoDirectoryOf('new', '7')]],
  ['another new one', chair, 'new', lamp, []],
  ['a copy of an old one', chair, 'another', lamp, [photoDirectoryOf('another', '7')]],
  ['changes to an old one', chair, 'edit', lamp, [photoDirectoryOf('edit', '7')]],
] as const)(
  'keeps an unfinished post until it is posted: after %s',
  async (_, posted, kind, left, emptied) => {
    signIn('7');
    await saveDraft(lamp);
    await forgetPostedDraft(posted, kind);
    expect((await readStoredDraft())?.title).toBe(left?.title);
    expect(removeAll.mock.calls.flat()).toEqual(emptied);
  },
);
