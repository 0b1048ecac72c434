export interface QuestionSeed {
  by: string;
  title: string;
  description?: string;
  /** The title of a listing whose address ends the description. */
  about?: string;
  /** Days since it was asked. */
  days: number;
  votes: number;
  /** Accounts that have saved the question. */
  savedBy?: readonly string[];
  replies?: readonly ReplySeed[];
}

export type ReplySeed = readonly [by: string, text: string, votes?: number];

/** What the neighbors of the home town ask each other, the latest first. */
export const QUESTIONS: readonly QuestionSeed[] = [
  {
    by: 'nora.finch',
    title: 'Who else has no water on Maple Street?',
    description: 'Since about seven this morning. The house opposite has some, which makes it stranger.',
    days: 0.06,
    votes: 4,
    replies: [
      ['victor.lane', 'Same here, number 212. The city says a valve, back by noon.', 6],
      ['jade.romero', 'We have a garden pump. Bring a bucket, take what you need!', 11],
    ],
  },
  {
    by: 'uma.patel',
    title: 'Is a used stand mixer worth it, or do the gears go?',
    description: 'I bake bread twice a week. New ones cost more than my oven did.',
    days: 0.15,
    votes: 2,
  },
  {
    by: 'sean.walsh',
    title: 'Is this a fair price for a first road bike?',
    description: 'I am 5 ft 11 and would ride to work along the lake path. It is this one:',
    about: 'Road bike, 56 cm, serviced in spring',
    days: 0.3,
    votes: 9,
    savedBy: ['buyer'],
    replies: [
      [
        'member',
        'The frame size fits you. Ask when the chain was changed, and try the brakes going downhill.',
        12,
      ],
      ['ian.mercer', 'Fair. I paid more for an older one, and it has never let me down.', 3],
      ['lena.schultz', 'Take lights with it. The path has none after the boat house.', 5],
    ],
  },
  {
    by: 'seller',
    title: 'Good breakfast that doesn’t need a reservation?',
    description: 'My sister visits with two kids and very little patience.',
    days: 0.7,
    votes: 23,
    savedBy: ['buyer', 'member'],
  },
  {
    by: 'gavin.doyle',
    title: 'Anybody have a 12 ft ladder I could borrow on Saturday?',
    description: 'A ball, a roof, a crying five-year-old. I return things clean and with cookies.',
    days: 0.9,
    votes: 14,
    replies: [
      ['aaron.wells', 'I do. It is heavy, so bring a second person and the cookies.', 9],
      ['gavin.doyle', 'Deal. Oatmeal or chocolate?', 2],
      ['aaron.wells', 'That question has a wrong answer and you know it.', 17],
    ],
  },
  {
    by: 'yara.haddad',
    title: 'Where do you take old paint cans?',
    days: 1.2,
    votes: 6,
    replies: [
      [
        'wendy.cho',
        'The depot on Depot Avenue takes them on the first Saturday of the month. Dry them out first.',
        8,
      ],
    ],
  },
  {
    by: 'buyer',
    title: 'How do I get candle wax out of a wool rug?',
    description: 'About the size of a hand, dark red, and the rug is my grandmother’s.',
    days: 1.4,
    votes: 7,
    replies: [
      ['hazel.quinn', 'Ice first, then break it off. What stays goes with brown paper and a warm iron.', 15],
      [
        'faith.coleman',
        'Test the iron on a corner. And tell your grandmother before somebody else does.',
        10,
      ],
    ],
  },
  {
    by: 'miles.grant',
    title: 'Piano tuner who also looks at old uprights?',
    description: 'It has sat in a garage for a year. Two keys stick, and one plays something of its own.',
    days: 1.8,
    votes: 3,
  },
  {
    by: 'paula.dean',
    title: 'What is the orange cat on Elm Street called?',
    description: 'He visits every evening, and I feel rude not knowing.',
    days: 2.1,
    votes: 38,
    savedBy: ['seller'],
    replies: [
      ['sean.walsh', 'At ours he is Marmalade.', 12],
      ['rosa.medina', 'Señor Naranja. He eats here first.', 19],
      ['tara.singh', 'He lives with us and his name is Kevin. That explains his weight.', 31],
      ['paula.dean', 'Kevin!! Thank you. No more second dinners, I promise.', 14],
    ],
  },
  {
    by: 'caleb.stone',
    title: 'Driving lessons with somebody calm?',
    description: 'My dad has tried. We both need a break.',
    days: 2.6,
    votes: 8,
    replies: [
      [
        'dana.hughes',
        'Ask at the community center, they keep a list. Mine hummed all the way. It helped.',
        4,
      ],
    ],
  },
  {
    by: 'seller2',
    title: 'How early do you list winter coats?',
    description: 'Mine sat for weeks last January, and in October they were gone in an hour.',
    days: 3.2,
    votes: 5,
    replies: [
      ['merchant', 'From the first cold night. People buy what they feel.', 13],
      ['seller', 'With a photo of somebody wearing it. On a hanger they all look the same.', 7],
    ],
  },
  {
    by: 'tara.singh',
    title: 'Is the ice on the small lake safe yet?',
    days: 3.5,
    votes: 12,
    replies: [
      [
        'victor.lane',
        'No. Four inches at the least, and it has two. The park puts up a green flag when it holds.',
        26,
      ],
    ],
  },
  {
    by: 'kyle.bishop',
    title: 'Board game evening: who would come?',
    description: 'Thursdays, our kitchen, eight chairs. Beginners get to start.',
    days: 4.1,
    votes: 21,
    savedBy: ['buyer'],
    replies: [
      ['uma.patel', 'Me! I bring the one with the trains.', 4],
      ['quentin.shaw', 'In. Please not the one with the trains.', 9],
    ],
  },
  {
    by: 'wendy.cho',
    title: 'Which hardware store still cuts keys while you wait?',
    days: 4.8,
    votes: 2,
  },
  {
    by: 'lena.schultz',
    title: 'What grows on a balcony that only gets the morning sun?',
    description: 'Something to eat would be nice. Basil has given up on me twice.',
    days: 5.5,
    votes: 10,
    replies: [
      [
        'shop',
        'Lettuce, chives, parsley, mint in a pot of its own. Basil wants the afternoon, it isn’t you.',
        22,
      ],
      ['rosa.medina', 'Peas! They climb the railing and look pretty.', 6],
    ],
  },
  {
    by: 'xavier.boone',
    title: 'Quiet place to study that is open after nine?',
    days: 6.3,
    votes: 11,
    replies: [
      ['evan.park', 'The college library lets neighbors in until midnight. Bring an ID and a sweater.', 13],
    ],
  },
  {
    by: 'bella.ortiz',
    title: 'Does anyone repair zippers, not replace them?',
    description: 'It is a tent from 1988 and older than my marriage.',
    days: 7,
    votes: 6,
    replies: [['newshop', 'Often it is only the slider. Two dollars and ten minutes, come by.', 11]],
  },
  {
    by: 'quentin.shaw',
    title: 'Best sledding hill for a four-year-old?',
    days: 8.2,
    votes: 16,
    replies: [
      ['paula.dean', 'Behind the water tower. Short, no trees, and there is a bench for you.', 12],
      ['ian.mercer', 'Not the golf course, whatever the older kids say.', 8],
    ],
  },
  {
    by: 'dana.hughes',
    title: 'How do you say no to a buyer who asks for half the price?',
    description: 'Politely. I have tried silence, they write again.',
    days: 9.4,
    votes: 27,
    savedBy: ['seller'],
    replies: [
      ['seller', '“Thanks for your interest! The price is as listed.” Then put the phone away.', 24],
      ['seller2', 'I mark it as firm. That ends most of it.', 18],
    ],
  },
  {
    by: 'evan.park',
    title: 'Found a set of keys with a tiny brass whale',
    description: 'At the bus stop by the library. Tell me the number on the tag and they are yours.',
    days: 10.5,
    votes: 19,
  },
  {
    by: 'ian.mercer',
    title: 'Worth fixing a 20-year-old washing machine?',
    description: 'It walks. Last week it got as far as the door.',
    days: 12,
    votes: 8,
    replies: [
      ['newshop', 'If it walks it wants new feet or a level floor, not a new machine.', 14],
      ['hazel.quinn', 'Mine is 31. Keep it.', 20],
    ],
  },
  {
    by: 'faith.coleman',
    title: 'Dog sitter for one very small, very loud dog?',
    days: 13.6,
    votes: 4,
    replies: [['jade.romero', 'I have a large quiet one. They could learn from each other.', 7]],
  },
  {
    by: 'rosa.medina',
    title: 'Who organizes the street party this summer?',
    description: 'I have forty folding chairs and opinions about the music.',
    days: 16,
    votes: 33,
    replies: [
      ['kyle.bishop', 'You do now.', 29],
      ['nora.finch', 'I can ask the city for the permit. They want eight weeks.', 10],
    ],
  },
  {
    by: 'victor.lane',
    title: 'Does the 7 bus still stop at the hospital?',
    days: 19,
    votes: 3,
    replies: [
      [
        'faith.coleman',
        'At the side entrance, every half hour. The stop is round the corner from the old one.',
        5,
      ],
    ],
  },
];
