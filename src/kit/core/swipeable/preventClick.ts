/** A phone takes the press back as soon as a finger drags. */
export const preventClick = (): void => undefined;
