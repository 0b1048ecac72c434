/** Folders of the app for the photos of a new post, and for those added to a posted listing. */
export const POST_FLOW_PHOTO_SAVE_DIRECTORY = 'post_flow';
export const EDIT_FLOW_PHOTO_SAVE_DIRECTORY = 'edit_flow';
