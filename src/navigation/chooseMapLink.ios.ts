import { translate } from '@/config/texts/translate';
import { linking } from '@/platform/other-apps/linking';
import { mapMessages } from './map.messages';
import { showSystemSheet } from './showSystemSheet.ios';

/** Asks which app shall open a place if there are two; nothing if the user thinks better of it. */
export async function chooseMapLink(systemLink: string, googleLink: string): Promise<string | undefined> {
  if (!(await linking.canOpen(googleLink))) return systemLink;
  const options = [mapMessages.appleMaps, mapMessages.googleMaps, mapMessages.cancel].map((text) =>
    translate(text),
  );
  return new Promise((resolve) =>
    showSystemSheet({ title: translate(mapMessages.openWith), options, cancelButtonIndex: 2 }, (index) =>
      resolve([systemLink, googleLink][index]),
    ),
  );
}
