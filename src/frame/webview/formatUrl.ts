/** Addresses without a scheme are taken for secure ones. */
export const formatUrl = (url: string) => (/^https?:\/\//i.test(url) ? url : `https://${url}`);
