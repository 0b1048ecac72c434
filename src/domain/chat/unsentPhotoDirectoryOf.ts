/** The app's folder for photos that somebody has on their way into conversations. */
export const unsentPhotoDirectoryOf = (userId: string) => `unsent_messages/${userId}`;
