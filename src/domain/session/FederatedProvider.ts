/** Log-in providers whose accounts open one here. */
export const FederatedProvider = { Facebook: 'Facebook', Google: 'Google', Apple: 'Apple' } as const;
export type FederatedProvider = (typeof FederatedProvider)[keyof typeof FederatedProvider];
