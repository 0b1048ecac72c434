import { createQuestion } from '../testing/createQuestion';
import { replaceLinks } from './linkReplacement';

const URL = 'https://lindora.test/item/detail/bike-1/';
const MESSAGE = 'Check out this item on Lindora.';

const preview = { title: '$420', description: 'Bike for $& and $$', originUrl: URL };

const replaced = (title: string | null, description: string | null) => {
  const [link] = [
    { subtext: null, imageUrl: null, actionPath: null, postDate: null, imageOverlayText: null, ...preview },
  ];
  const linkPreviews = { titleLinkPreviews: [], descriptionLinkPreviews: [link] };
  return replaceLinks(createQuestion('1', { title, description, linkPreviews }), MESSAGE);
};

it.each([
  ['the link alone', URL, undefined],
  ['what the app shares', `${MESSAGE} ${URL}`, undefined],
  ['a sentence around it', ` Is ${URL} fair? `, 'Is Bike for $& and $$ fair?'],
  [
    'the shared link and the bare one',
    `${MESSAGE} ${URL} or ${URL}`,
    'Bike for $& and $$ or Bike for $& and $$',
  ],
  ['the same link twice', `${URL} ${URL}`, `Bike for $& and $$ ${URL}`],
])('replaces a description of %s', (_, description, expected) => {
  expect(replaced('Fair?', description)).toEqual({ title: 'Fair?', description: expected });
});

it('leaves a text alone whose link leads nowhere', () => {
  const post = createQuestion('1', { title: ` ${URL} `, description: null });
  expect(replaceLinks(post, MESSAGE)).toEqual({ title: URL, description: undefined });
});
