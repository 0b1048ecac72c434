import { LDCameraRoll } from '@/domain/photos/LDCameraRoll';
import type { DraftPhoto, ListingDraft } from '@/domain/selling/draft/ListingDraft';
import type { PostingKind } from '@/domain/selling/draft/ListingFlowStateContext';
import { photoDirectoryOf } from '@/domain/selling/draft/photoDirectory';
import { ownerlessPost, storedPostOf } from '@/domain/selling/draft/storedPost';
import { createQueue } from '@/platform/createQueue';
import { selectSessionUserId } from '@/state/session/sessionUserId';
import { store } from '@/state/store';

/** The stored draft is read and changed in turn: a late save would bring a posted draft back. */
const inTurn = createQueue();

const readUserId = () => selectSessionUserId(store.getState());

async function mapPhotos(draft: ListingDraft, change: (photo: DraftPhoto) => Promise<DraftPhoto>) {
  const changeIfThere = async (photo?: DraftPhoto) => photo && change(photo);
  const [coverPhotoOriginal, coverPhotoSquare, photos] = await Promise.all([
    changeIfThere(draft.coverPhotoOriginal),
    changeIfThere(draft.coverPhotoSquare),
    Promise.all((draft.photos ?? []).map(change)),
  ]);
  return { ...draft, coverPhotoOriginal, coverPhotoSquare, photos };
}

/** Stores photos by relative path: the app's folders move with updates, and a browser's addresses change. */
export function saveDraft(draft: ListingDraft): Promise<void> {
  const ownerId = readUserId();
  return inTurn(async () => {
    const copy = await mapPhotos(draft, async (photo) => ({
      ...photo,
      relativeUri: LDCameraRoll.extractRelativeUri(photo.uri),
    }));
    // A session that ends closes the flow, which stores the draft once more: that would outlive the session.
    if (ownerId && ownerId === readUserId()) await storedPostOf(ownerId).setItem(copy);
  });
}

async function takeOverOwnerless(ownerId: string) {
  const draft = await ownerlessPost.getItem();
  if (!draft) return undefined;
  await storedPostOf(ownerId).setItem(draft);
  await ownerlessPost.removeItem();
  return draft;
}

/** The unfinished post of whoever is signed in. */
export const readStoredDraft = (): Promise<ListingDraft | undefined> =>
  inTurn(async () => {
    const ownerId = readUserId();
    if (!ownerId) return undefined;
    const draft = (await storedPostOf(ownerId).getItem()) ?? (await takeOverOwnerless(ownerId));
    return (
      draft &&
      mapPhotos(draft, async ({ relativeUri, ...photo }) => ({
        ...photo,
        uri: relativeUri ? await LDCameraRoll.buildPhotoUri(relativeUri) : photo.uri,
      }))
    );
  });

/** Forgets the draft after it was posted. Another one that was left unfinished stays, with its photos. */
export const forgetPostedDraft = ({ postSessionId }: ListingDraft, kind: PostingKind): Promise<void> =>
  inTurn(async () => {
    const ownerId = readUserId();
    if (!ownerId) return;
    if (kind === 'new') {
      const unfinished = await storedPostOf(ownerId).getItem();
      if (unfinished && unfinished.postSessionId !== postSessionId) return;
      await storedPostOf(ownerId).removeItem();
    }
    await LDCameraRoll.deletePhotosAt(photoDirectoryOf(kind, ownerId));
  });
