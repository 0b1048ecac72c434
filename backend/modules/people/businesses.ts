interface Business {
  street: string;
  website: string;
  bio: string;
  /** What people have written about it on a map service. */
  reviews?: readonly string[];
}

const WEEKDAYS = ['Tuesday', 'Wednesday', 'Thursday', 'Friday'];

export const OPENING_HOURS = [
  ...WEEKDAYS.map((day) => ({ day, hours: ['9:00 AM – 6:00 PM'] })),
  { day: 'Saturday', hours: ['9:00 AM – 4:00 PM'] },
];

/** What businesses tell about themselves, by account. */
export const BUSINESSES: Readonly<Record<string, Business>> = {
  merchant: {
    street: '215 E Adams St',
    website: 'https://prairie-vintage.lindora.test',
    bio: 'Furniture with a past, and most of its screws. We buy whole houses and sell them by the chair.',
  },
  shop: {
    street: '3101 Old Chatham Rd',
    website: 'https://bloom-and-root.lindora.test',
    bio: 'Plants for people who forget to water them, and for people who never do. Come in, the cat is friendly.',
  },
  dealer: {
    street: '1850 N Dirksen Pkwy',
    website: 'https://capitol-motors.lindora.test',
    bio: [
      'Family owned since 1987. Every car goes through the same 90 checks, and you get the list, also of what we found.',
      'Bring your old car: we make an offer while you have a coffee. Nobody here follows you around the lot.',
      'Ask for Ray if you like long stories, and for Denise if you like short ones.',
    ].join('\n\n'),
    reviews: [
      'They told me what was wrong with it before I asked. I bought it anyway and it is still running.',
      'In and out in an hour. The coffee could be stronger.',
      'Denise is a treasure.',
    ],
  },
  dealer2: {
    street: '902 N Grand Ave E',
    website: 'https://easy-drive.lindora.test',
    bio: 'No credit, bad credit, first car: we lend the money ourselves. Call us, and we work out what you can pay.',
  },
};
