import type { DiscussionSeed } from './seed';

/** What the farmhouse's inbox looks like on an ordinary week. */
const ABOUT_THE_FARMHOUSE: readonly DiscussionSeed[] = [
  {
    buyer: 'buyer2',
    about: 'Cast iron skillet, 12 inch',
    days: 0.05,
    unreadBy: 'seller',
    lines: [{ buyer: 'Hello! Does the skillet have a pour spout on both sides? I’m left-handed.' }],
  },
  {
    buyer: 'member',
    about: 'Cast iron skillet, 12 inch',
    days: 0.4,
    unreadBy: 'seller',
    lines: [
      { buyer: 'Is this still available? I could come by tonight.' },
      { seller: 'It is! After six works.' },
      { buyer: 'Six thirty then. I’ll bring exact change.' },
    ],
  },
  {
    buyer: 'wendy.cho',
    about: 'Cast iron skillet, 12 inch',
    days: 1.2,
    lines: [
      { buyer: 'Would you ship this to Decatur?' },
      { seller: 'Gladly. Shipping is $12, it’s a heavy thing.' },
      { buyer: 'Let me weigh my enthusiasm. I’ll get back to you.' },
    ],
  },
  {
    buyer: 'victor.lane',
    about: '1951 farm tractor, runs',
    days: 0.8,
    pinnedBy: 'seller',
    unreadBy: 'seller',
    lines: [
      { buyer: 'Good morning. Is the hydraulic lift working?' },
      { seller: 'It lifts, slowly, like all of us.' },
      { buyer: 'I’d like to hear it run. Would Thursday suit you?' },
      { seller: 'Thursday after ten. It’s parked by the red barn.', after: 2 },
      { buyer: 'I’ll bring my brother and a trailer, just in case.' },
    ],
  },
  {
    buyer: 'paula.dean',
    about: 'Clawfoot bathtub',
    days: 2,
    pinnedBy: 'seller',
    lines: [
      { buyer: 'I’m in love with this tub. Can two people carry it?' },
      { seller: 'Four can. Two can stand next to it and think.' },
      { buyer: 'Then I need to find two more friends. Could you hold it until the weekend?' },
      { seller: 'Until Sunday evening.' },
    ],
  },
  {
    buyer: 'caleb.stone',
    about: 'Five-string banjo',
    days: 3,
    pinnedBy: 'seller',
    lines: [
      { buyer: 'What kind of case does it come with?' },
      { seller: 'A soft one with a broken zipper. I’ll throw in a belt.' },
      { buyer: 'Sold. I mean, may I try it first?' },
      { seller: 'Of course. Saturday?' },
    ],
  },
  {
    buyer: 'evan.park',
    about: '35mm film camera with 50mm lens',
    days: 0.6,
    unreadBy: 'seller',
    lines: [
      { buyer: 'Hey, does the light meter take a battery you can still buy?' },
      { seller: 'Yes, the drugstore has them.' },
      { buyer: 'Awesome. Would you do 85?' },
    ],
  },
  {
    buyer: 'yara.haddad',
    about: 'Accordion, 48 bass, with case',
    days: 4,
    lines: [{ buyer: 'Which key sticks?' }, { seller: 'The A above the middle. Only in July.' }],
  },
  {
    buyer: 'hazel.quinn',
    about: 'Two dozen canning jars with lids',
    days: 1.6,
    lines: [
      { buyer: 'Are the lids the two-piece kind, dear?' },
      { seller: 'Two-piece, and a new box of seals.' },
      { buyer: 'Then you shall have pickles.' },
    ],
  },
  {
    buyer: 'ian.mercer',
    about: 'Five-panel farmhouse door',
    days: 5,
    lines: [
      { buyer: 'Is it 32 inches with or without the trim?' },
      { seller: 'Without. Please measure twice!' },
      { buyer: 'My wife told you about the windows, didn’t she.' },
    ],
  },
  {
    buyer: 'xavier.boone',
    about: 'Metal toolbox with socket set',
    days: 2.5,
    lines: [
      { buyer: 'I have a lonely 9/16. They should meet.' },
      { seller: 'It’s destiny. When can you come?' },
    ],
  },
  {
    buyer: 'bella.ortiz',
    about: 'Framed prairie landscape, oil on canvas',
    days: 6,
    lines: [
      { buyer: 'Could I see the signature close up? I might know the painter.' },
      { seller: 'I’ll take a photo when I’m back at the house.' },
    ],
  },
  {
    buyer: 'tara.singh',
    about: 'Red rotary phone, works',
    days: 1,
    unreadBy: 'seller',
    lines: [{ buyer: 'Hi! Would it work with a modern router, do you know?' }],
  },
  {
    buyer: 'sean.walsh',
    about: 'Tube radio, AM only',
    days: 7,
    lines: [
      { buyer: 'Does it hum?' },
      { seller: 'A little, when it thinks nobody’s listening.' },
      { buyer: 'I’ll think about it, thanks.' },
    ],
  },
  {
    buyer: 'quentin.shaw',
    about: 'Brass balance scale with weights',
    days: 8,
    lines: [{ buyer: 'Is the smallest weight the one-gram?' }, { seller: 'The five-gram, I believe.' }],
  },
  {
    buyer: 'aaron.wells',
    about: "Men's wind-up watch, 1960s",
    days: 3.5,
    lines: [
      { buyer: 'Who serviced it?' },
      { seller: 'The man on Monroe Street. I still have his ticket.' },
      { buyer: 'He’s good. I’ll come on Friday.' },
    ],
  },
  {
    buyer: 'uma.patel',
    about: 'Five jigsaw puzzles, 1000 pieces each',
    days: 0.9,
    unreadBy: 'seller',
    lines: [{ buyer: 'Are there any without lighthouses?' }],
  },
  {
    buyer: 'kyle.bishop',
    about: 'Wooden chess set, complete',
    days: 9,
    lines: [{ buyer: 'yo is it available' }, { seller: 'It is! Your move.' }],
  },
  {
    buyer: 'faith.coleman',
    about: 'Brass pocket compass',
    days: 10,
    lines: [{ buyer: 'Does it really point north?' }, { seller: 'Even when I’d rather it didn’t.' }],
  },
  {
    buyer: 'oscar.vega',
    about: 'Wooden extension ladder, 20 ft',
    days: 11,
    lines: [
      { buyer: 'Could you deliver it to the south side for ten dollars?' },
      { seller: 'For ten and a coffee.' },
    ],
  },
  {
    buyer: 'lena.schultz',
    about: 'Picnic basket with lid',
    days: 12,
    lines: [{ buyer: 'Would a small dog fit in it?' }, { seller: 'A very patient one.' }],
  },
  {
    buyer: 'rosa.medina',
    about: 'Dinnerware for eight',
    days: 13,
    lines: [
      { buyer: 'What was the incident?' },
      { seller: 'We don’t talk about it in front of the other cups.' },
    ],
  },
  {
    buyer: 'miles.grant',
    about: 'Violin, full size, with bow',
    days: 2,
    lines: [
      { buyer: 'We tried it at home, she loves it. Thank you!' },
      { seller: 'Wonderful. Tell her to annoy the whole house.' },
    ],
  },
  {
    buyer: 'nora.finch',
    about: 'Violin, full size, with bow',
    days: 2.2,
    lines: [{ buyer: 'Is the violin still for sale?' }, { seller: 'It’s just been sold, I’m sorry!' }],
  },
];

const AROUND_TOWN: readonly DiscussionSeed[] = [
  {
    buyer: 'buyer',
    about: '2021 Toyota RAV4 XLE',
    days: 1.5,
    lines: [
      { buyer: 'Good afternoon, has this one been smoked in?' },
      { seller: 'No, ma’am. One owner, no smoke, one very tidy Labrador.' },
      { buyer: 'Could I take it for a drive on Wednesday?' },
      { seller: 'Any time between nine and six. Please bring your license.' },
    ],
  },
  {
    buyer: 'buyer',
    about: 'Wireless headphones, noise canceling',
    days: 0.3,
    unreadBy: 'buyer',
    lines: [
      { buyer: 'Hi, could you ship these? I’m out of town this week.' },
      { seller: 'Sure thing, $7 and they’re in the mail tomorrow.' },
    ],
  },
  {
    buyer: 'tara.singh',
    about: 'Table lamp with linen shade',
    days: 0.7,
    unreadBy: 'buyer',
    lines: [{ buyer: 'Is the shade white or more of a cream?' }],
  },
  {
    buyer: 'blocker',
    about: 'Table lamp with linen shade',
    days: 20,
    lines: [{ buyer: 'Would you take 5 dollars?' }, { seller: 'I’m sorry, no.' }, { buyer: 'Rude.' }],
  },
  {
    buyer: 'stranger',
    seller: 'buyer',
    days: 0.5,
    unreadBy: 'seller',
    isRequest: true,
    lines: [{ buyer: 'Hello, we met at the flea market on Sunday. Are you still looking for a bookshelf?' }],
  },
  {
    buyer: 'member',
    seller: 'buyer2',
    days: 6,
    lines: [
      { buyer: 'Thanks for the tip with the piano tuner!' },
      { seller: 'Any time. Did he bring his dog?' },
      { buyer: 'He brought his dog.' },
    ],
  },
  {
    buyer: 'buyer',
    about: 'Magic set with wand and top hat',
    days: 6,
    lines: [
      { buyer: 'Is the rabbit included?' },
      { seller: 'He’s inflatable, but very committed.' },
      { buyer: 'We’ll take them both. Thank you for waiting with us for the rain to stop!' },
    ],
  },
];

const ABOUT_PARCELS: readonly DiscussionSeed[] = [
  {
    buyer: 'buyer',
    about: 'Crystal ball, 5 inch, with stand',
    days: 2.2,
    unreadBy: 'seller',
    lines: [{ buyer: 'Will it survive the post?' }, { seller: 'It says yes.' }, { parcel: 'offered' }],
  },
  {
    buyer: 'buyer',
    about: 'Pager with belt clip, 1994',
    days: 3,
    lines: [
      { buyer: 'Which battery does it take?' },
      { seller: 'One AAA. It’s in.' },
      { parcel: 'offered' },
      { parcel: 'agreed', after: 3 },
    ],
  },
];

/** Questions for which the shop has its answers ready. */
const AT_THE_SHOP: readonly DiscussionSeed[] = [
  {
    buyer: 'paula.dean',
    about: 'Bouquet of the week',
    days: 0.1,
    unreadBy: 'seller',
    lines: [{ buyer: 'How lovely! Until when are you open today?' }],
  },
  {
    buyer: 'caleb.stone',
    about: 'Olive tree in terracotta, 4 ft',
    days: 1.5,
    lines: [
      { buyer: 'Does it survive a winter on the porch?' },
      { seller: 'With a blanket and kind words, yes.' },
      { buyer: 'I have both.' },
    ],
  },
];

export const talks = [...ABOUT_THE_FARMHOUSE, ...AROUND_TOWN, ...ABOUT_PARCELS, ...AT_THE_SHOP];
