/** Width over height of the pictures that are posted with events. */
export const EVENT_IMAGE_ASPECT_RATIO = 16 / 9;
