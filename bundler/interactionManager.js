/** Navigation tells React Native's own list of running animations of its transitions; in a browser nobody reads it. */
export const InteractionManager = undefined;
