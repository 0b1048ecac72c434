/** The folder for what is taken or picked here, until the choice ends. */
export const PROFILE_IMAGE_STORE_PATH = 'profile-image';
