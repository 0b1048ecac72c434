import type { RequestContext } from '../../context';
import type { Answered } from '../../graphql/resolvers';
import type { Person } from '../../people/person';
import type { Good } from '../purchases/good';
import { PREMIUM, PREMIUM_OFFERS, priceOf, REDUCED_PRICE } from '../purchases/products';

/** Seeded people show each kind of offer; new accounts get the plain one. */
const OFFERS: Readonly<Partial<Record<string, 'trial' | 'reduced' | 'none'>>> = {
  seller2: 'trial',
  seller: 'reduced',
  shop: 'none',
};

export const canTryPremium = ({ account, premium }: Person) => !premium && OFFERS[account] === 'trial';

/** The membership is offered to visitors too. */
export const isPremiumOffered = (person: Person | undefined) => OFFERS[person?.account ?? ''] !== 'none';

export const membership: Good = {
  findObstacle: (_, buyer) =>
    isPremiumOffered(buyer) ? undefined : 'Lindora Premium isn’t available for your account.',
  isHeld: (_, buyer) => buyer.premium !== undefined,
  give: (_, buyer) => {
    buyer.premium = 'member';
  },
  findOffer: ({ account }) => {
    const offer = OFFERS[account];
    return offer && offer !== 'none' ? PREMIUM_OFFERS[offer] : undefined;
  },
};

const DETAILS = [
  {
    iconVariant: 'early_access_purple',
    title: 'Early access',
    subtitle: 'See new items 30 minutes before everybody else',
  },
  { iconVariant: 'inbox_outlined', title: 'Inbox priority', subtitle: 'Sellers read your messages first' },
  { iconVariant: 'unblock_outlined', title: 'No ads', subtitle: 'Just great deals in your feed' },
];

export function offerPremium({ requireUser }: RequestContext): Answered<'PremiumSubscriptionOffer'> {
  const caller = requireUser();
  const offer = OFFERS[caller.account];
  const price = priceOf(PREMIUM);
  const payment = {
    priceToDisplay: price,
    promotionalOffer: offer === 'reduced' ? { percentageOff: 50, priceToDisplay: REDUCED_PRICE } : null,
  };
  return {
    enabled: isPremiumOffered(caller),
    alreadyPurchased: caller.premium !== undefined,
    freeTrialAvailable: canTryPremium(caller),
    subscription: {
      title: 'Lindora Premium',
      promoType: 'premium',
      subscriptionTerm: 'monthly',
      subscriptionDescription: { details: DETAILS, price, interval: 'month' },
      confirmationInterstitial: {
        title: offer === 'reduced' ? '50% off' : 'Lindora Premium',
        buttonText: offer === 'reduced' ? 'Save now' : 'Start free trial',
        decorator: 'Try it free for 7 days',
        description: [
          'Premium at half price',
          `<b>$${REDUCED_PRICE} a month</b> for your first three months, as you sell so much here.`,
        ],
      },
      paymentDataAndroid: payment,
      paymentDataIos: payment,
    },
  };
}

const label = (
  key: string,
  entryPoint: string,
  landingPageTitle: string,
  icon: 'EARLY_ACCESS_PURPLE' | 'PREMIUM_DIAMOND' | 'INBOX_OUTLINED' = 'PREMIUM_DIAMOND',
) => ({
  key,
  value: { icon, entryPoint, landingPageTitle, sortKey: key, subLabels: { freeTrial: 'for FREE' } },
});

/** What the ways to the membership say, and which of them stands where. */
export const PREMIUM_LABELS: Answered<'PremiumLandingPageLabels'> = {
  labels: [
    label('browse', 'See new items first', 'Be the first to see new items', 'EARLY_ACCESS_PURPLE'),
    label('no_ads', 'Browse without ads', 'Just great deals in your feed'),
    label('inbox', 'Get answers faster', 'Premium members get 60% faster responses', 'INBOX_OUTLINED'),
    label(
      'item_detail',
      'Be first with Early Access',
      'Be the first to see new items',
      'EARLY_ACCESS_PURPLE',
    ),
    label('account', 'Enjoy Premium benefits', 'Get more out of Lindora'),
  ],
  placements: [
    { key: 'BROWSE', value: 'browse' },
    { key: 'BROWSE_ROTATING_BANNER', valueArray: ['browse', 'no_ads', 'inbox'] },
    { key: 'ITEM_DETAIL', value: 'item_detail' },
    { key: 'INBOX', value: 'inbox' },
    { key: 'ACCOUNT', value: 'account' },
    { key: 'ACCOUNT_SETTINGS', value: 'account' },
  ],
};
