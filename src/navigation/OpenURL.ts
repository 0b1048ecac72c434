import { LdAnalyticsDebug } from '@/data/errors/LdAnalyticsDebug';
import { OS } from '@/platform/device/os';
import { linking } from '@/platform/other-apps/linking';
import { chooseMapLink } from './chooseMapLink';
import { showCopyDialog } from './showCopyDialog';
import { decode } from './url/LDUrlUtilities';
import { Url } from './url/Url';

/** Keeps the "+" of a phone number and the "@" of a mail address. */
const encode = (text: string) => encodeURIComponent(text).replace('%2B', '+').replace('%40', '@');

/** Opens an address if an app takes it; answers whether one did. Never rejects. */
async function openIfPossible(url: string): Promise<boolean> {
  try {
    if (!(await linking.canOpen(url))) return false;
    await linking.open(url);
    return true;
  } catch (error) {
    LdAnalyticsDebug.logError(error, 'Failed to open another app');
    return false;
  }
}

const openInExternalBrowser = async (url: string): Promise<void> => {
  await openIfPossible(url);
};

/** With an address the coordinates don't count: a caller may know only one of them. */
async function openLocationInMaps(lat: number, lng: number, label: string, address?: string): Promise<void> {
  const name = `(${encode(label)})`;
  const place = address ? `${encode(address)}${name}` : undefined;
  const point = `${lat},${lng}`;
  const systemLinks = {
    android: `geo:0,0?q=${place ?? `${point}${name}`}`,
    ios: `maps:0,0?q=${place ?? `${name}@${point}`}`,
  };
  const googleLink = `comgooglemaps://?${place ? `q=${place}&zoom=12` : `center=${point}&zoom=12&q=${name}`}`;
  const link = await chooseMapLink(systemLinks[OS], googleLink);
  if (link) await openIfPossible(link);
}

const phoneLink = (number: string) => `tel:${encode(number)}`;

const canOpenDialerForNumber = (number: string): Promise<boolean> => linking.canOpen(phoneLink(number));

/** Takes a link such as "mailto:a@b.test" to its app, or shows the address to be copied where no app takes it. */
async function openContact(link: string): Promise<boolean> {
  if (await openIfPossible(link)) return true;
  const [, scheme = '', address = ''] = /^(\w+):([^?]*)/.exec(link) ?? [];
  showCopyDialog(scheme.toLowerCase() === 'mailto' ? 'emailAddress' : 'phoneNumber', decode(address));
  return false;
}

async function openDialerForNumer(number: string): Promise<void> {
  if (await openContact(phoneLink(number))) return;
  const error = new Error(`Can't open telephone URI:${phoneLink(number)}`);
  error.name = 'UnsupportedURLError';
  LdAnalyticsDebug.logError(error);
}

/** A prepared mail, if the subject and text are given. */
const openEmail = (address: string, letter?: { subject: string; body: string }): Promise<boolean> =>
  openContact(Url.create(`mailto:${encode(address)}`, letter));

/** Hands something to another app. What people wrote is encoded: it can't add to the link. */
export const OpenURL = {
  openInExternalBrowser,
  openLocationInMaps,
  canOpenDialerForNumber,
  openContact,
  openDialerForNumer,
  openEmail,
};
