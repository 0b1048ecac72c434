export const CATEGORIES = {
  food: 'Food & drink',
  home: 'House & garden',
  cars: 'Cars',
  beauty: 'Hair & beauty',
  fun: 'Fun & sports',
  pets: 'Pets',
} as const;

export type CategoryId = keyof typeof CATEGORIES;

export interface Shop {
  name: string;
  category: CategoryId;
  /** An emoji as logo. */
  logo?: string;
  offer: string;
  smallPrint?: string;
  /** Days until the coupon ends; absent where it holds until further notice. */
  days?: number;
  /** Street and ZIP code of each place, the main one first; none for those who come to the customer. */
  places: readonly (readonly [street: string, zipcode: string])[];
}

export const shops: readonly Shop[] = [
  {
    name: 'Dough & Daughters',
    category: 'food',
    logo: '🍕',
    offer: 'Two large pizzas for $22',
    smallPrint:
      'Pickup only. Pineapple is allowed and nobody will say a word. One coupon per visit; not valid with other offers.',
    days: 24,
    places: [
      ['118 N Grand Ave W', '62702'],
      ['2900 S MacArthur Blvd', '62704'],
      ['14 Main St', '62629'],
    ],
  },
  {
    name: 'Gutter Gals',
    category: 'home',
    logo: '🪜',
    offer: '$40 off a whole house of gutters',
    smallPrint:
      'For houses of up to two floors. We take the leaves with us, and the tennis balls if you like.',
    days: 45,
    places: [],
  },
  {
    name: 'The Quick Brown Wash',
    category: 'cars',
    offer: 'Free wax with any $15 wash',
    smallPrint: 'Not valid on Saturdays before noon, when the whole town is here.',
    days: 12,
    places: [['1840 Wabash Ave', '62704']],
  },
  {
    name: 'Shear Delight',
    category: 'beauty',
    logo: '💇',
    offer: '20% off your first cut',
    smallPrint: 'New customers only. Fringe repairs after home experiments are free and confidential.',
    days: 60,
    places: [
      ['527 E Washington St', '62701'],
      ['88 Village Ct', '62563'],
    ],
  },
  {
    name: 'Second Wind Bicycles',
    category: 'fun',
    logo: '🚲',
    offer: 'Spring check for $29 instead of $55',
    smallPrint: 'Parts are extra. We call before we replace anything.',
    days: 38,
    places: [['1210 Depot Ave', '62704']],
  },
  {
    name: 'Paws & Suds',
    category: 'pets',
    logo: '🐶',
    offer: '$10 off a bath for any dog that fits through the door',
    smallPrint: 'Please bring proof of vaccination. Cats by appointment, and at their own discretion.',
    days: 20,
    places: [['305 S Chatham Rd', '62704']],
  },
  {
    name: 'Soup of the Evening',
    category: 'food',
    logo: '🍜',
    offer: 'Buy one bowl, get the second for half',
    smallPrint: 'The cheaper bowl is the one for half. From 5 PM.',
    days: 9,
    places: [['212 S 5th St', '62701']],
  },
  {
    name: 'Pinhead Lanes',
    category: 'fun',
    logo: '🎳',
    offer: 'One hour of bowling and four pairs of shoes for $25',
    smallPrint: 'Monday to Thursday. Bumpers on request, also for adults.',
    days: 31,
    places: [['2650 N Dirksen Pkwy', '62702']],
  },
  {
    name: 'Clogged & Co. Plumbing',
    category: 'home',
    logo: '🔧',
    offer: 'No call-out fee on weekdays',
    smallPrint: 'A saving of $65. Applies within 20 miles of Springfield.',
    places: [['731 E Carpenter St', '62702']],
  },
  {
    name: 'Brake Even Auto',
    category: 'cars',
    logo: '🚗',
    offer: 'Oil change with filter for $34.99',
    smallPrint: 'Up to five quarts of conventional oil. Disposal fee included.',
    days: 52,
    places: [
      ['3401 Freedom Dr', '62704'],
      ['410 Sherman Blvd', '62684'],
    ],
  },
  {
    name: 'Leaf It to Us',
    category: 'home',
    logo: '🌱',
    offer: 'First lawn treatment free',
    smallPrint: 'With a plan of five visits. You can cancel after the second one without giving a reason.',
    days: 75,
    places: [],
  },
  {
    name: 'Cone Zone',
    category: 'food',
    logo: '🍦',
    offer: 'A free scoop on top of two',
    smallPrint: 'One per person and day. Yes, we do notice the sunglasses.',
    days: 5,
    places: [['77 Lakeshore Dr', '62712']],
  },
  {
    name: 'Nail Therapy',
    category: 'beauty',
    logo: '💅',
    offer: 'Manicure and pedicure for $48',
    days: 27,
    places: [['1601 W Jefferson St', '62702']],
  },
  {
    name: 'Escape from Springfield',
    category: 'fun',
    logo: '🔐',
    offer: '$8 off per player',
    smallPrint: 'For groups of four to six. Nobody has been left behind so far.',
    days: 40,
    places: [['400 E Adams St', '62701']],
  },
];
