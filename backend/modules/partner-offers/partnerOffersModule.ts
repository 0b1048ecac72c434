import type { BackendModule } from '../../module';
import { html } from '../../pages/html';
import { page } from '../../pages/page';
import { pictureAddress } from '../../pictures/pictureAddress';
import { pictureName } from '../../pictures/pictureName';
import { worldState } from '../../world';
import { searchBannerAds } from '../ads/searchBannerAd';

const offers = [
  {
    id: 'boxes',
    title: 'Twenty moving boxes for the price of ten',
    description: 'Sturdy, flat until you need them, and at your door in two days.',
    picture: pictureName('📦', 'sand'),
    ctaYes: 'Show me',
    ctaNo: 'No, thanks',
  },
  {
    id: 'coffee',
    title: 'A bag of coffee on the house',
    description: 'Freshly roasted in your county. You pay the postage, the beans are a present.',
    picture: pictureName('☕', 'cream'),
    ctaYes: 'Yes, I would love some',
    ctaNo: 'Not now',
  },
  {
    id: 'seeds',
    title: 'Half off spring seeds',
    description: 'Tomatoes, beans and sunflowers for a whole garden, with a calendar for sowing.',
    picture: pictureName('🌻', 'mint'),
    ctaYes: 'Yes, please',
    ctaNo: 'No, thanks',
  },
];

const PICTURE = { width: 288, height: 288 };

/** Who has said no to which offer, as the partner would count it. */
const declined = worldState(() => new Map<string, number>());

/** The search asks for its banner in the same way. */
const SEARCH = 'SEARCH';

const offersAfterSale = (origin: string) =>
  offers.map(({ id, picture, ...offer }) => ({
    __typename: 'AdsPostXAd' as const,
    ldAdId: id,
    adNetwork: 'AdsPostX',
    offer: {
      ...offer,
      image: pictureAddress(origin, picture, PICTURE),
      clickUrl: `${origin}/partner-offers/${id}`,
      perkswallLabel: 'See all offers',
      perkswallUrl: `${origin}/partner-offers`,
      beacons: { noThanksClick: `${origin}/partner-offers/${id}/declined` },
    },
  }));

/** Plays the partner who makes offers to people after a sale. */
export const partnerOffersModule: BackendModule = {
  name: 'partner-offers',
  resolvers: {
    Query: {
      getExternalAds: (_, { input }, context) => ({
        ads: input.componentId === SEARCH ? searchBannerAds(context) : offersAfterSale(context.origin),
      }),
    },
  },
  routes: [
    {
      method: 'GET',
      path: '/partner-offers',
      handle: () =>
        page(
          'Offers for you',
          html`${offers.map(({ id, title }) => html`<p><a href="/partner-offers/${id}">${title}</a></p>`)}`,
        ),
    },
    {
      method: 'GET',
      path: '/partner-offers/:id',
      handle: (_request, { id }, { world }) => {
        const offer = offers.find((one) => one.id === id);
        if (!offer)
          return page('This offer has ended', html`<p><a href="/partner-offers">See the others</a></p>`, 404);
        const count = declined(world).get(offer.id) ?? 0;
        return page(offer.title, html`<p>${offer.description}</p><p>Declined ${count} times so far.</p>`);
      },
    },
    {
      method: 'GET',
      path: '/partner-offers/:id/declined',
      handle: (_request, { id = '' }, { world }) => {
        if (offers.some((offer) => offer.id === id)) {
          declined(world).set(id, (declined(world).get(id) ?? 0) + 1);
        }
        return new Response(null, { status: 204 });
      },
    },
  ],
};
