import type { PostingKind } from './ListingFlowStateContext';

const folders: Record<PostingKind, string> = { new: 'post_flow', another: 'sell_another', edit: 'edit_flow' };

/** Photo folder for one person's posting of one kind: none is emptied along with another. */
export const photoDirectoryOf = (kind: PostingKind, ownerId: string) => `${folders[kind]}/${ownerId}`;

export const allPhotoDirectoriesOf = (ownerId: string) =>
  Object.values(folders).map((folder) => `${folder}/${ownerId}`);
