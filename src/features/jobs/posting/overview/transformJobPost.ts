import { JobApplyMethod, type ProcessJobPostSectionInput, WageType } from '@/graphql/generated/schema';
import { addWebsitePrefix } from '@/navigation/url/addWebsitePrefix';
import type { JobPost } from '../JobPost';

type FormValues = ProcessJobPostSectionInput['formValues'];

export const transformOverviewSection = ({ image, ...post }: JobPost): FormValues['overviewSection'] => ({
  applyMethod: post.applyMethodType,
  applyValue:
    post.applyMethodType === JobApplyMethod.Website
      ? addWebsitePrefix(post.applyMethodValue)
      : post.applyMethodValue,
  companyLogo: image && { id: image.id, url: image.url },
  companyName: post.employer,
  employmentType: post.employmentType,
  jobCategory: post.category,
  jobDescription: post.description,
  jobTitle: post.title,
  zipcode: post.postCode,
});

/** Pay has a second amount only if it is a range. */
export const transformDetailsSection = (post: JobPost): FormValues['detailsSection'] => ({
  shiftType: post.shiftType,
  wageRate: post.wageRate,
  wageType: post.wageType,
  workplaceType: post.workplaceType,
  wageMinAmountDollars: post.wageMinAmount || undefined,
  wageMaxAmountDollars: (post.wageType === WageType.Range && post.wageMaxAmount) || undefined,
});
