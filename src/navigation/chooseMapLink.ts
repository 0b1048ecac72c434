/** Android asks by itself which app shall open a place. */
export const chooseMapLink = async (systemLink: string, _googleLink: string): Promise<string | undefined> =>
  systemLink;
