import { JobsCategoryMap } from '@/config/JobsCategoryMap';
import { JobApplyMethod, type ProcessJobPostSectionInput, WageType } from '@/graphql/generated/schema';
import type { Person } from '../../people/person';
import { uploads } from '../../pictures/uploads';
import type { World } from '../../world';
import { findZipcode } from '../location/geocoder';
import { EMPLOYMENT_TYPES } from './job';

type Values = ProcessJobPostSectionInput['formValues'];

const SHORTEST = 150;
const LONGEST = 5000;
/** Stands for all words that no post may hold. */
const REFUSED_WORD = /\bscam/i;

const isText = (text: string | null | undefined, longest = 200) => {
  const length = text?.trim().length ?? 0;
  return length > 0 && length <= longest;
};

const APPLY_VALUES: Record<JobApplyMethod, (value: string) => boolean> = {
  [JobApplyMethod.Email]: (value) => /^[^\s@?&]+@[^\s@?&]+\.[^\s@?&]+$/.test(value),
  [JobApplyMethod.Phone]: (value) => value.replace(/\D/g, '').length >= 10,
  [JobApplyMethod.Website]: (value) => URL.canParse(value) && /^https?:$/.test(new URL(value).protocol),
};

const readAmount = (text: string | null | undefined) => (text ? Number(text) : undefined);

/** What is wrong with a post. The app has checked the same, but anybody can send one. */
export function checkJobPost({ overviewSection, detailsSection }: Values, owner: Person, world: World) {
  const { jobTitle, jobDescription, companyName, companyLogo, applyMethod, applyValue } = overviewSection;
  const { wageType, wageMinAmountDollars, wageMaxAmountDollars } = detailsSection;
  const minimum = readAmount(wageMinAmountDollars);
  const maximum = readAmount(wageMaxAmountDollars);
  const isRefused = REFUSED_WORD.test(`${jobTitle} ${jobDescription}`);
  const length = jobDescription?.length ?? 0;
  const applies = applyMethod && APPLY_VALUES[applyMethod];
  return {
    errorsOverviewSection: [
      complain(!findZipcode(overviewSection.zipcode ?? ''), 'Job location', 'We don’t know this ZIP code'),
      complain(!isText(jobTitle), 'Job title', 'Please enter a title'),
      complain(length < SHORTEST || length > LONGEST, 'Job description', 'Too short or too long'),
      complain(isRefused, 'Job description', 'Contains a word that isn’t allowed'),
      complain(!JobsCategoryMap[overviewSection.jobCategory ?? ''], 'Job category', 'Please choose one'),
      complain(!isEmploymentType(overviewSection.employmentType), 'Employment type', 'Please choose one'),
      complain(!isText(companyName), 'Company name', 'Please enter a name'),
      complain(
        Boolean(companyLogo) && uploads(world).find(companyLogo?.id ?? '')?.ownerId !== owner.id,
        'Company logo',
        'Please choose the picture again',
      ),
      complain(!applies?.(applyValue?.trim() ?? ''), 'Apply method', 'Nobody could apply this way'),
    ].flat(),
    errorsDetailsSection: [
      complain(
        Boolean(wageType) && !(minimum !== undefined && minimum >= 0 && minimum < 10_000_000),
        'Pay',
        'Please enter an amount',
      ),
      complain(
        wageType === WageType.Range && !(maximum !== undefined && maximum > (minimum ?? 0)),
        'Pay',
        'Max must be higher than Min',
      ),
      complain(isRefused, 'Pay', 'Posts like this one must be looked at first'),
    ].flat(),
  };
}

export const isEmploymentType = (type: string | null | undefined): type is keyof typeof EMPLOYMENT_TYPES =>
  Object.hasOwn(EMPLOYMENT_TYPES, type ?? '');

const complain = (isWrong: boolean, fieldName: string, message: string) =>
  isWrong ? [{ fieldName, message }] : [];
