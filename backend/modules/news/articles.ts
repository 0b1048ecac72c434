import { photograph } from '../../pictures/photograph';

interface ArticleSeed {
  title: string;
  summary: string;
  paragraphs: readonly string[];
  source: keyof typeof PAPERS;
  /** Days since it was published. */
  days: number;
  /** An emoji, or the name of a picture that is gone; absent where the paper sends none. */
  picture?: string;
  topics: readonly string[];
  categories: readonly string[];
  /** From -1, sad, to 1. */
  mood: number;
}

export interface Article extends ArticleSeed {
  id: string;
  pictureName?: string;
}

/** The newspapers around the home town. */
export const PAPERS = {
  'Springfield Lantern': 'Springfield',
  'Prairie Courier': 'Springfield',
  'Chatham Weekly': 'Chatham',
  'Rochester Post': 'Rochester',
  'Lincoln Observer': 'Lincoln',
} as const;

const GONE = 'taken-down';

const seeds: readonly ArticleSeed[] = [
  {
    title: 'Farmers’ market moves indoors until April',
    summary:
      'From Saturday the stalls stand in the old tram depot. There is heating, and for the first time there is room for the cheese people.',
    paragraphs: [
      'After eleven winters in the wind, the Saturday market has found a roof. The city lends it the tram depot on Depot Avenue, which has stood empty since the buses moved out.',
      'Forty-two growers have signed up, nine more than last winter. The doors open at eight; those who come by bicycle get a coffee from the bakery at the entrance.',
    ],
    source: 'Springfield Lantern',
    days: 0.3,
    picture: '🥕',
    topics: ['market', 'food'],
    categories: ['Community'],
    mood: 0.7,
  },
  {
    title: 'Library lends out telescopes, and they are gone within an hour',
    summary: 'Twelve telescopes, one clear night forecast, and a waiting list that reaches into February.',
    paragraphs: [
      'The main library put them on the counter at nine. At ten past ten the last one left under the arm of a retired bus driver who said that he had always wanted to see the rings.',
      'The astronomy club will show beginners how to aim on the library’s roof, every first Friday.',
    ],
    source: 'Prairie Courier',
    days: 0.8,
    picture: '🔭',
    topics: ['library', 'astronomy'],
    categories: ['Culture'],
    mood: 0.8,
  },
  {
    title: 'Main Street bridge closes for two weeks',
    summary:
      'Cars go round by Ninth Street. People on foot can still cross, on the side with the better view.',
    paragraphs: [
      'The joints of the bridge are older than the mayor and louder. From Monday at six they are replaced, one lane at a time at first and then all at once.',
      'Buses 3 and 7 follow the cars. The work should end on the 9th, if it doesn’t freeze.',
    ],
    source: 'Springfield Lantern',
    days: 1.2,
    picture: '🌉',
    topics: ['traffic', 'bridge'],
    categories: ['Traffic'],
    mood: -0.3,
  },
  {
    title: 'High school robotics team beats last year’s champions',
    summary:
      'Their robot stacked fourteen crates in two minutes. It is called Gerald, and nobody will say why.',
    paragraphs: [
      'In the semifinal Gerald lost a wheel and went on with three. In the final it needed none of its spare parts, which the team now gives to the runners-up.',
      'The state final is in March. The team is looking for a van that a robot fits in standing up.',
    ],
    source: 'Chatham Weekly',
    days: 1.9,
    picture: '🤖',
    topics: ['school', 'robotics'],
    categories: ['Schools'],
    mood: 0.9,
  },
  {
    title: 'Council puts off its vote on parking fees',
    summary: 'Three hours of debate ended with a request for better numbers. The old fees stay until spring.',
    paragraphs: [
      'Shop owners on Fifth Street had filled the benches. Nine of them spoke, eight of them against, and one about a pothole.',
      'The traffic office now counts cars for a month. The council meets again on the second Tuesday in February.',
    ],
    source: 'Prairie Courier',
    days: 2.4,
    topics: ['council', 'parking'],
    categories: ['Politics'],
    mood: -0.1,
  },
  {
    title: 'A lost parrot has been answering the phone at the tire shop',
    summary: 'It says "One moment, please". Its owner recognised the voice.',
    paragraphs: [
      'For three days customers of a tire shop on Dirksen Parkway were asked to hold. The staff thought of a prank until somebody looked up at the air duct.',
      'The parrot, Captain, is back on Cherry Road. The shop says that it was polite, and that it never put anybody through.',
    ],
    source: 'Springfield Lantern',
    days: 3.1,
    picture: '🦜',
    topics: ['animals'],
    categories: ['Community'],
    mood: 0.8,
  },
  {
    title: 'Snow expected on Thursday, up to six inches',
    summary: 'The plows begin with the hills. The city asks people to leave their cars in the drive.',
    paragraphs: [
      'The first flakes should fall at noon and the last ones long after bedtime. Schools decide at five in the morning whether they open.',
      'Sand for walkways stands in the yellow boxes. Neighbours who can’t shovel may call the volunteers, who have new shovels.',
    ],
    source: 'Prairie Courier',
    days: 3.6,
    picture: '🌨️',
    topics: ['weather'],
    categories: ['Weather'],
    mood: -0.2,
  },
  {
    title: 'Old cinema opens again with the film that closed it',
    summary: 'The Orpheum’s last reel stopped halfway in 1994. On Friday it runs to the end.',
    paragraphs: [
      'When the projector gave up, 212 people went home without knowing who did it. Thirty-one of them have kept their tickets, which are valid.',
      'Volunteers have mended the seats, all but the one in row F that squeaks. It was voted to stay.',
    ],
    source: 'Lincoln Observer',
    days: 4.2,
    picture: '🎬',
    topics: ['cinema'],
    categories: ['Culture'],
    mood: 0.9,
  },
  {
    title: 'Bakery on Spring Street hands over after 61 years',
    summary: 'The new baker is the apprentice of 1988. The recipe for the rye stays in the safe.',
    paragraphs: [
      'Ruth and Walter Haas baked through four floods and one wedding, their own. On Sunday they sleep in.',
      'Nothing changes, says their successor, except the door, which now opens in the direction that everybody pushes.',
    ],
    source: 'Springfield Lantern',
    days: 5,
    picture: '🥐',
    topics: ['business', 'food'],
    categories: ['Business'],
    mood: 0.6,
  },
  {
    title: 'Rochester plants a tree for every first-grader',
    summary: 'Eighty-four oaks along the creek path, each with a name tag written by its owner.',
    paragraphs: [
      'Some tags are hard to read, and one says "Dinosaur". The parks department has promised to look after that one as well.',
      'The trees come from acorns that last year’s class had gathered.',
    ],
    source: 'Rochester Post',
    days: 6.3,
    picture: '🌳',
    topics: ['school', 'nature'],
    categories: ['Schools'],
    mood: 0.9,
  },
  {
    title: 'Bus line 12 runs every ten minutes from January',
    summary: 'The hospital, the station and the lake come closer together. The last bus leaves at midnight.',
    paragraphs: [
      'Until now people waited half an hour, or learned to know each other. The transit office has hired nine drivers and still looks for two.',
    ],
    source: 'Prairie Courier',
    days: 7.5,
    picture: GONE,
    topics: ['traffic'],
    categories: ['Traffic'],
    mood: 0.5,
  },
  {
    title: 'Who left a piano in the underpass?',
    summary: 'It is in tune, it has a stool, and there is a sign: "Please close the lid when it rains".',
    paragraphs: [
      'Nobody has seen how it came there. Since Tuesday people have been late for work on the north side.',
      'The city looked into removing it, and then into lighting.',
    ],
    source: 'Springfield Lantern',
    days: 9,
    picture: '🎹',
    topics: ['music'],
    categories: ['Culture'],
    mood: 0.7,
  },
];

export const articles: readonly Article[] = seeds.map((seed, index) => ({
  ...seed,
  id: `news-${index + 1}`,
  pictureName: seed.picture === GONE ? GONE : photograph(seed.picture ?? '', seed.title)[0],
}));
