/** Everybody may ship. */
export const useShouldDisableShippingForFirstTimePosters = () => ({ shouldEnableShipping: true });
