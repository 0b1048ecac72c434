import { http } from './http';

/** Calls an advertiser's address, without cookies and without anything of the app. Rejects if that fails. */
export const callPixel = async (url: string): Promise<void> => {
  await http.get(url);
};
