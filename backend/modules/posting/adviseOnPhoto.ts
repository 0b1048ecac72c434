import type { AutoCategorizationAction } from '@/graphql/generated/schema';
import type { RequestContext } from '../../context';
import type { Setting } from '../../dev/setting';
import { invalidInput } from '../../errors';
import type { Answered } from '../../graphql/resolvers';
import { liesIn } from '../categories/categoryTree';
import { listings } from '../listings/listings';
import { findLookAlike } from './findLookAlike';
import { traceAdvice } from './recommendation';

const VEHICLES = '5';

const answers = {
  'What looks most like it': 'ordinary',
  'The same, with a category that can’t be changed': 'enforced',
  Nothing: 'nothing',
  'Something that may not be sold': 'prohibited',
  'A car': 'car',
} as const;

const [first, ...others] = Object.keys(answers) as [string, ...string[]];

export const photoAdvice: Setting = {
  id: 'photo-advice',
  label: 'What is recognized in the photo of a new listing',
  options: [first, ...others],
};

const isAnswer = (chosen: string): chosen is keyof typeof answers => chosen in answers;

/** Says what a photo shows, in the words of the listing that looks most like it. */
export async function adviseOnPhoto(
  imageBase64: string,
  { world, origin, requireUser }: RequestContext,
): Promise<Answered<'TitleAndDescriptionRecommendation'>> {
  requireUser();
  const chosen = world.setting(photoAdvice);
  const answer = isAnswer(chosen) ? answers[chosen] : 'ordinary';
  if (answer === 'nothing') return {};
  if (answer === 'prohibited') {
    return {
      prohibited: {
        title: 'This may not be allowed',
        description: 'Your photo looks like something that can’t be sold here, such as a weapon or medicine.',
        link: `${origin}/prohibited`,
        linkText: 'What can’t be sold',
      },
    };
  }

  const isVehicle = answer === 'car';
  const candidates = listings(world)
    .all()
    .filter(({ categoryId }) => (isVehicle ? liesIn(categoryId, '5.1') : !liesIn(categoryId, VEHICLES)));
  const photo = Buffer.from(imageBase64.replace(/^.*,/, ''), 'base64');
  const similar = await findLookAlike(photo, candidates).catch(() => {
    throw invalidInput('This isn’t a photo.');
  });
  if (!similar) return {};
  const { title, description, categoryId } = similar;
  const action: AutoCategorizationAction = answer === 'enforced' ? 'ENFORCE' : 'SUGGEST_AND_SELECT';
  return {
    recommendedTitle: title,
    recommendedTitleCR: traceAdvice('TITLE', title, world),
    recommendedDescription: description,
    recommendedDescriptionCR: traceAdvice('DESCRIPTION', description, world),
    recommendedCategory: { categoryId, action },
    recommendedCategoryCR: traceAdvice('CATEGORY', categoryId, world),
  };
}
