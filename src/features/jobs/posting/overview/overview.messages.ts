import { defineMessage, defineMessages, type MessageTag } from 'react-intl';

const field = 'Label of a field in the form for a job';
const option = 'Choice in the form for a job';

export const formLabels = defineMessages({
  jobLocation: { id: 'jobs.PostJobOverview.jobLocation', defaultMessage: 'Job location', description: field },
  jobTitle: { id: 'jobs.PostJobOverview.jobTitle', defaultMessage: 'Job title', description: field },
  jobDescription: {
    id: 'jobs.PostJobOverview.jobDescription',
    defaultMessage: 'Job description',
    description: field,
  },
  jobCategory: { id: 'jobs.PostJobOverview.jobCategory', defaultMessage: 'Job category', description: field },
  employmentType: {
    id: 'jobs.PostJobOverview.employmentType',
    defaultMessage: 'Employment type',
    description: field,
  },
  companyName: { id: 'jobs.PostJobOverview.companyName', defaultMessage: 'Company name', description: field },
  companyLogo: {
    id: 'jobs.PostJobOverview.companyLogo',
    defaultMessage: 'Company logo (optional)',
    description: field,
  },
  shiftType: { id: 'jobs.PostJobOverview.shiftType', defaultMessage: 'Shift type', description: field },
  workplaceType: {
    id: 'jobs.PostJobOverview.workplaceType',
    defaultMessage: 'Workplace type',
    description: field,
  },
  pay: { id: 'jobs.PostJobOverview.pay', defaultMessage: 'Pay', description: field },
  payAmount: { id: 'jobs.PostJobOverview.payAmount', defaultMessage: 'Amount', description: field },
  payRate: { id: 'jobs.PostJobOverview.payRate', defaultMessage: 'Rate', description: field },
  payMin: { id: 'jobs.PostJobOverview.payMin', defaultMessage: 'Min', description: field },
  payMax: { id: 'jobs.PostJobOverview.payMax', defaultMessage: 'Max', description: field },
  payHelpText: {
    id: 'jobs.PostJobOverview.payHelpText',
    defaultMessage: 'If your state requires salary disclosure, add above',
    description: 'Below the pay in the form for a job',
  },
  applyMethod: { id: 'jobs.PostJobOverview.applyMethod', defaultMessage: 'Apply method', description: field },
});

export const postJobOverviewMessages = defineMessages({
  formTitle: {
    id: 'jobs.PostJobOverview.formTitle',
    defaultMessage: 'Post a Job',
    description: 'Title of the form for a job',
  },
  jobLocationTooltip: {
    id: 'jobs.PostJobOverview.jobLocationTooltip',
    defaultMessage: 'Job seekers will find this based on their location and surrounding area.',
    description: 'Explains "Job location"',
  },
  jobDescriptionGuidance: {
    id: 'jobs.PostJobOverview.descriptionGuidance',
    defaultMessage: 'Please include a detailed job description and responsibilities.',
    description: 'Below "Job description"',
  },
  jobDescriptionTooltip: {
    id: 'jobs.PostJobOverview.jobDescriptionTooltip',
    defaultMessage: 'Most candidates are viewing this on a phone, so keep it concise and informative.',
    description: 'Explains "Job description"',
  },
  companyLogoTooltip: {
    id: 'jobs.PostJobOverview.companyLogoTooltip',
    defaultMessage: 'Upload a JPG no larger than 5 MB.',
    description: 'Explains "Company logo"',
  },
  nextButtonTitle: {
    id: 'jobs.PostJobOverview.next',
    defaultMessage: 'Next',
    description: 'Leads from the form for a job to its price',
  },
  errorsFoundTitle: {
    id: 'jobs.PostJobOverview.errorsFoundInFormTitle',
    defaultMessage: 'Errors found in your form',
    description: 'Above what the marketplace finds wrong with a job post',
  },
  imageSelectionError: {
    id: 'jobs.PostJobOverview.imageSelectionError',
    defaultMessage: 'Image selection error',
    description: 'When a company logo can’t be used',
  },
  imageSizeTooLarge: {
    id: 'jobs.PostJobOverview.imageSizeTooLarge',
    defaultMessage: 'Please select an image smaller than 5MB.',
    description: 'When a company logo can’t be used',
  },
  invalidImageFormat: {
    id: 'jobs.PostJobOverview.invalidImageFormat',
    defaultMessage: 'Please select a jpg image.',
    description: 'When a company logo can’t be used',
  },
  tryAgain: {
    id: 'jobs.PostJobOverview.tryAgain',
    defaultMessage: 'Please try again',
    description: 'When a company logo couldn’t be sent',
  },
  ok: {
    id: 'jobs.PostJobOverview.ok',
    defaultMessage: 'OK',
    description: 'Closes a message about the form for a job',
  },
  howPeopleWillApply: {
    id: 'jobs.PostJobOverview.howPeopleWillApply',
    defaultMessage: 'How people will apply',
    description: 'Heading in the form for a job',
  },
});

export const jobLocationHelpMessage = defineMessage<{ postCodeLength: number }>({
  id: 'jobs.PostJobOverview.jobLocationHelp',
  defaultMessage: 'Enter a {postCodeLength} digit ZIP code',
  description: 'Below "Job location"',
});

export const companyNameTooltipMessage = defineMessage<{ LDLink: MessageTag }>({
  id: 'jobs.PostJobOverview.companyNameTooltip',
  defaultMessage:
    'Lindora Jobs postings are only available for employment by businesses. <LDLink>Jobs posting policy</LDLink>.',
  description: 'Explains "Company name"',
});

export const disclaimerMessage = defineMessage<{ link: MessageTag }>({
  id: 'jobs.PostJobOverview.disclaimer',
  defaultMessage: 'Before posting a job, please read the <link>Prohibited jobs guidelines.</link>',
  description: 'Above the form for a job',
});

export const optionMessages = defineMessages({
  fixedAmount: {
    id: 'jobs.PostJobOverview.fixedAmount',
    defaultMessage: 'Fixed amount',
    description: option,
  },
  range: { id: 'jobs.PostJobOverview.range', defaultMessage: 'Range', description: option },
  hourly: { id: 'jobs.PostJobOverview.hourly', defaultMessage: 'Hourly', description: option },
  daily: { id: 'jobs.PostJobOverview.daily', defaultMessage: 'Daily', description: option },
  weekly: { id: 'jobs.PostJobOverview.weekly', defaultMessage: 'Weekly', description: option },
  monthly: { id: 'jobs.PostJobOverview.monthly', defaultMessage: 'Monthly', description: option },
  annually: { id: 'jobs.PostJobOverview.annually', defaultMessage: 'Annually', description: option },
  onSite: { id: 'jobs.PostJobOverview.onSite', defaultMessage: 'On site', description: option },
  remote: { id: 'jobs.PostJobOverview.remote', defaultMessage: 'Remote', description: option },
  hybrid: { id: 'jobs.PostJobOverview.hybrid', defaultMessage: 'Hybrid', description: option },
  dayShift: { id: 'jobs.PostJobOverview.dayShift', defaultMessage: 'Day shift', description: option },
  eveningShift: {
    id: 'jobs.PostJobOverview.eveningShift',
    defaultMessage: 'Evening shift',
    description: option,
  },
  nightShift: { id: 'jobs.PostJobOverview.nightShift', defaultMessage: 'Night shift', description: option },
  flexible: { id: 'jobs.PostJobOverview.flexible', defaultMessage: 'Flexible', description: option },
  website: { id: 'jobs.PostJobOverview.website', defaultMessage: 'Website', description: option },
  email: { id: 'jobs.PostJobOverview.email', defaultMessage: 'Email', description: option },
  phone: { id: 'jobs.PostJobOverview.phone', defaultMessage: 'Phone', description: option },
});

export const applyValueMessages = defineMessages({
  website: {
    id: 'jobs.PostJobOverview.applicationUrl',
    defaultMessage: 'Application URL',
    description: 'Where people apply to a job',
  },
  email: {
    id: 'jobs.PostJobOverview.contactEmail',
    defaultMessage: 'Contact email',
    description: 'Where people apply to a job',
  },
  phone: {
    id: 'jobs.PostJobOverview.contactPhone',
    defaultMessage: 'Contact phone number',
    description: 'Where people apply to a job',
  },
});
