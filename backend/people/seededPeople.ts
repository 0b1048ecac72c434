import type { Clock } from '../clock';
import { BACKGROUNDS, type Background, pictureName } from '../pictures/pictureName';
import { hashSeededPassword } from './passwords';
import type { Person } from './person';

/** The password of every seeded account; the development page shows it. */
export const SEEDED_PASSWORD = 'lindora-town';

/** What a person has unless the seed says otherwise. */
interface PersonSeed extends Partial<Omit<Person, 'id' | 'name' | 'joined' | 'picture'>> {
  id: number;
  name: string;
  /** One emoji; without it the app draws its own figure. */
  face?: string;
  /** Days since the person joined. */
  days: number;
}

/** People who can log in, as "buyer@lindora.test" and so on. The development page says what each one shows. */
const MEMBERS: readonly (PersonSeed & { account: string; holds: string })[] = [
  {
    id: 101,
    account: 'buyer',
    name: 'Maya Torres',
    face: '👩🏽',
    days: 420,
    phoneNumber: '2175550101',
    phoneVerified: true,
    rating: { average: 4.8, count: 12 },
    holds: 'buys and sells a little, no premium',
  },
  {
    id: 102,
    account: 'buyer2',
    name: 'Ben Carter',
    face: '🧔🏼',
    days: 95,
    premium: 'trial',
    holds: 'premium on trial',
  },
  {
    id: 103,
    account: 'member',
    name: 'Priya Nair',
    face: '👩🏾',
    days: 800,
    premium: 'member',
    rating: { average: 5, count: 31 },
    holds: 'premium member',
  },
  {
    id: 104,
    account: 'code',
    name: 'Leo Fischer',
    face: '👨🏼',
    days: 260,
    phoneNumber: '2175550104',
    phoneVerified: true,
    secondStep: 'code',
    holds: 'log-in and a new email address take a code, by phone or email',
  },
  {
    id: 105,
    account: 'seller',
    name: 'Olivia Reed',
    face: '👩🏻‍🦰',
    days: 1530,
    phoneNumber: '2175550105',
    phoneVerified: true,
    placeVerified: true,
    rating: { average: 4.9, count: 87 },
    compliments: {
      Friendly: 61,
      'On time': 48,
      'As described': 44,
      Communicative: 37,
      Reliable: 29,
      'Fair prices': 12,
    },
    holds: 'private seller with many listings and chats',
  },
  {
    id: 106,
    account: 'seller2',
    name: 'Marcus Hill',
    face: '👨🏿',
    days: 610,
    zipcode: '62703',
    rating: { average: 4.6, count: 23 },
    holds: 'private seller',
  },
  {
    id: 107,
    account: 'merchant',
    name: 'Prairie Vintage',
    face: '🛋️',
    days: 1100,
    kind: 'business',
    zipcode: '62701',
    rating: { average: 4.7, count: 140 },
    holds: 'merchant with a store',
  },
  {
    id: 108,
    account: 'dealer',
    name: 'Capitol Motors',
    face: '🚙',
    days: 1900,
    kind: 'dealer',
    zipcode: '62707',
    phoneNumber: '2175550108',
    phoneVerified: true,
    rating: { average: 4.4, count: 65 },
    holds: 'car dealer',
  },
  {
    id: 109,
    account: 'dealer2',
    name: 'Easy Drive Autos',
    face: '🚗',
    days: 700,
    kind: 'buyHerePayHereDealer',
    zipcode: '62702',
    phoneNumber: '2175550109',
    phoneVerified: true,
    rating: { average: 4.1, count: 18 },
    holds: 'buy-here-pay-here dealer, hides prices',
  },
  {
    id: 110,
    account: 'shop',
    name: 'Bloom & Root',
    face: '🪴',
    days: 980,
    kind: 'business',
    zipcode: '62711',
    phoneNumber: '2175550110',
    phoneVerified: true,
    placeVerified: true,
    rating: { average: 4.9, count: 52 },
    holds: 'verified local business',
  },
  {
    id: 111,
    account: 'newshop',
    name: 'Lakeside Repairs',
    face: '🔧',
    days: 3,
    kind: 'business',
    zipcode: '62712',
    holds: 'business that must still verify itself',
  },
  {
    id: 112,
    account: 'stranger',
    name: 'Tom Novak',
    days: 12,
    zipcode: '62521',
    holds: 'has sent buyer a message request',
  },
  {
    id: 113,
    account: 'blocker',
    name: 'Iris Long',
    face: '👱🏻‍♀️',
    days: 340,
    holds: 'has blocked buyer and others',
  },
  {
    id: 114,
    account: 'disabled',
    name: 'Carl Jensen',
    days: 500,
    state: 'disabled',
    holds: 'account closed by the marketplace',
  },
  {
    id: 115,
    account: 'mailcode',
    name: 'Nina Brooks',
    face: '👩🏼',
    days: 150,
    secondStep: 'code',
    holds: 'log-in asks for a code, by email only',
  },
  {
    id: 116,
    account: 'oldcode',
    name: 'Walter Price',
    face: '👴🏻',
    days: 2200,
    phoneNumber: '2175550116',
    phoneVerified: true,
    secondStep: 'olderCode',
    holds: 'log-in asks for a code on the older screen',
  },
  {
    id: 117,
    account: 'unconfirmed',
    name: 'Ella Moore',
    face: '👧🏽',
    days: 1,
    emailConfirmed: false,
    secondStep: 'confirmEmail',
    holds: 'must first confirm the email address',
  },
  { id: 118, account: 'deleted', name: 'Sam Duarte', days: 900, state: 'deleted', holds: 'deleted account' },
  {
    id: 119,
    account: 'deactivated',
    name: 'Grace Kim',
    face: '👩🏻',
    days: 640,
    state: 'deactivated',
    holds: 'deactivated, comes back with the log-in',
  },
  {
    id: 120,
    account: 'terms',
    name: 'Jonas Bell',
    face: '👨🏻‍🦱',
    days: 1300,
    termsAccepted: false,
    secondStep: 'code',
    holds: 'a code, then terms to accept',
  },
  {
    id: 121,
    account: 'phone',
    name: 'Ruby Allen',
    face: '👩🏿‍🦱',
    days: 75,
    phoneNumber: '2175550121',
    holds: 'phone number not verified yet',
  },
];

/** Followers, blocked people and chat partners, who can't log in. */
const NEIGHBOURS: readonly [name: string, face: string][] = [
  ['Aaron Wells', '👨🏽'],
  ['Bella Ortiz', '👩🏽‍🦱'],
  ['Caleb Stone', '👦🏼'],
  ['Dana Hughes', '👩🏼‍🦳'],
  ['Evan Park', '👨🏻'],
  ['Faith Coleman', '👩🏾‍🦱'],
  ['Gavin Doyle', '👨🏼‍🦰'],
  ['Hazel Quinn', '👵🏼'],
  ['Ian Mercer', '🧔🏻'],
  ['Jade Romero', '👩🏽‍🦰'],
  ['Kyle Bishop', '👱🏼‍♂️'],
  ['Lena Schultz', '👱🏼‍♀️'],
  ['Miles Grant', '👨🏾'],
  ['Nora Finch', '👩🏻‍🦱'],
  ['Oscar Vega', '👨🏽‍🦱'],
  ['Paula Dean', '👩🏼‍🦰'],
  ['Quentin Shaw', '👨🏿‍🦱'],
  ['Rosa Medina', '👵🏽'],
  ['Sean Walsh', '👨🏻‍🦰'],
  ['Tara Singh', '🧕🏽'],
  ['Uma Patel', '👧🏾'],
  ['Victor Lane', '👴🏾'],
  ['Wendy Cho', '👩🏻‍🦳'],
  ['Xavier Boone', '🧔🏿'],
  ['Yara Haddad', '🧕🏻'],
];

/** The marketplace itself: sends notices and nothing else. */
const SYSTEM: PersonSeed = { id: 2, account: 'system', name: 'Lindora', days: 3000 };

export const SEEDED_ACCOUNTS = MEMBERS.map(({ account, name, holds }) => ({ account, name, holds }));

export function seedPeople(clock: Clock): Person[] {
  const passwordHash = hashSeededPassword(SEEDED_PASSWORD);
  return [
    createPerson(SYSTEM, clock),
    ...MEMBERS.map(({ holds, ...member }) => createPerson({ ...member, passwordHash }, clock)),
    ...NEIGHBOURS.map(([name, face], index) =>
      createPerson({ id: 201 + index, name, face, days: 90 + 37 * index }, clock),
    ),
  ];
}

function createPerson({ face, days, ...seed }: PersonSeed, clock: Clock): Person {
  const account = seed.account ?? seed.name.toLowerCase().replace(' ', '.');
  return {
    account,
    email: `${account}@lindora.test`,
    emailConfirmed: true,
    phoneVerified: false,
    picture: face && pictureName(face, backgroundOf(seed.id), 'face'),
    zipcode: '62704',
    placeVerified: false,
    joined: clock.ago({ days }),
    kind: 'private',
    termsAccepted: true,
    state: 'active',
    rating: { average: 0, count: 0 },
    compliments: {},
    ...seed,
  };
}

const backgroundNames = Object.keys(BACKGROUNDS) as Background[];
const backgroundOf = (id: number) => backgroundNames[id % backgroundNames.length] ?? 'cream';
