import type { RequestContext } from '../../context';
import type { Answered } from '../../graphql/resolvers';
import { placeName } from '../location/geocoder';
import { describeImage } from './listingPhotos';
import { listings } from './listings';
import { askingPrice } from './price';

const ITEM_PAGES = /https?:\/\/([^\s/?#:]+)(?::\d+)?\/item\/detail\/([\w-]+)\/?/g;

/** The marketplace's own website, and the computer on which backend and app run. */
const isOwnHost = (host: string, origin: string) =>
  /(?:^|\.)lindora\.test$/.test(host) || host === new URL(origin).hostname;

/** What the links in a text lead to, each once, as far as that is items of the marketplace. No address is ever fetched. */
export function linkPreviews(
  text: string | null | undefined,
  { origin, world }: RequestContext,
): Answered<'LinkPreview'>[] {
  const links = new Map([...(text ?? '').matchAll(ITEM_PAGES)].map((link) => [link[0], link]));
  return [...links.values()].flatMap(([address, host = '', id = '']) => {
    const listing = isOwnHost(host, origin) ? listings(world).find(id) : undefined;
    if (!listing || listing.state === 'REMOVED') return [];
    const [picture] = listing.pictures;
    return {
      title: askingPrice(listing.price, world.people.find(listing.sellerId)),
      description: listing.title,
      subtext: placeName(listing.place),
      imageUrl: picture && describeImage(origin, picture, 'squareSmall').url,
      imageOverlayText: listing.state === 'SOLD' ? 'Sold' : null,
      actionPath: `item/detail/${listing.listingId}`,
      originUrl: address,
      postDate: new Date(listing.posted).toISOString(),
    };
  });
}
