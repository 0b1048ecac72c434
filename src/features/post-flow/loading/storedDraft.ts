import { LDCameraRoll } from '@/domain/photos/LDCameraRoll';
import type { DraftPhoto, ListingDraft } from '@/domain/selling/draft/ListingDraft';
import {
  EDIT_FLOW_PHOTO_SAVE_DIRECTORY,
  POST_FLOW_PHOTO_SAVE_DIRECTORY,
} from '@/domain/selling/draft/photoDirectories';
import { selectHasAuthTokens } from '@/state/slices/auth';
import { LDStorageController } from '@/state/storage/LDStorageController';
import { POST_LISTING_DRAFT_STORAGE_KEY } from '@/state/storage/storageKeys';
import { store } from '@/state/store';

const stored = LDStorageController<ListingDraft>(POST_LISTING_DRAFT_STORAGE_KEY);

let last: Promise<unknown> = Promise.resolve();

/** One after another: a late save would bring a posted draft back. */
function inTurn<Result>(action: () => Promise<Result>): Promise<Result> {
  const result = last.then(action);
  last = result.catch(() => undefined);
  return result;
}

async function mapPhotos(draft: ListingDraft, change: (photo: DraftPhoto) => Promise<DraftPhoto>) {
  const changeIfThere = async (photo?: DraftPhoto) => photo && change(photo);
  const [coverPhotoOriginal, coverPhotoSquare, photos] = await Promise.all([
    changeIfThere(draft.coverPhotoOriginal),
    changeIfThere(draft.coverPhotoSquare),
    Promise.all((draft.photos ?? []).map(change)),
  ]);
  return { ...draft, coverPhotoOriginal, coverPhotoSquare, photos };
}

/** The app's folders move with its updates, and a browser's files get another address with each load. */
export const savePostFlowDraftToDisk = (draft: ListingDraft): Promise<void> =>
  inTurn(async () => {
    const copy = await mapPhotos(draft, async (photo) => ({
      ...photo,
      relativeUri: LDCameraRoll.extractRelativeUri(photo.uri),
    }));
    // A session that ends closes the flow, which stores the draft once more: the next person would find it.
    if (selectHasAuthTokens(store.getState())) await stored.setItem(copy);
  });

export const readStoredDraft = (): Promise<ListingDraft | undefined> =>
  inTurn(async () => {
    const draft = await stored.getItem();
    return (
      draft &&
      mapPhotos(draft, async ({ relativeUri, ...photo }) => ({
        ...photo,
        uri: relativeUri ? await LDCameraRoll.buildPhotoUri(relativeUri) : photo.uri,
      }))
    );
  });

/** Forgets the unfinished post, and its photos unless they are kept. */
export const clearPostFlowDraftDataFromDisk = (keepPhotos = false): Promise<void> =>
  inTurn(async () => {
    if (!keepPhotos) await LDCameraRoll.deletePhotosAt(POST_FLOW_PHOTO_SAVE_DIRECTORY);
    await stored.removeItem();
  });

/** After a saved posting: another one that was left unfinished stays. */
export async function forgetPostedDraft({ postSessionId }: ListingDraft) {
  const unfinished = await inTurn(() => stored.getItem());
  if (!unfinished || unfinished.postSessionId === postSessionId) await clearPostFlowDraftDataFromDisk();
  await LDCameraRoll.deletePhotosAt(EDIT_FLOW_PHOTO_SAVE_DIRECTORY);
}
