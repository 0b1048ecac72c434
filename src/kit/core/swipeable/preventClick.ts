/** Clicks after a drag need no care on phones, which take the press back as soon as a finger drags. */
export const preventClick = (): void => undefined;
