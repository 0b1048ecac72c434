import { defineMessage, defineMessages } from 'react-intl';

const description = 'Below a field in the form for a job';

export const validationMessages = defineMessages({
  fieldRequired: {
    id: 'jobs.PostJobOverview.fieldRequired',
    defaultMessage: 'This field is required',
    description,
  },
  jobLocationValidation: {
    id: 'jobs.PostJobOverview.jobLocationValidation',
    defaultMessage: 'Please enter a valid zip code',
    description,
  },
  applicationUrlValid: {
    id: 'jobs.PostJobOverview.applicationUrlValid',
    defaultMessage: 'The application URL should be a valid URL',
    description,
  },
  websiteIsRequired: {
    id: 'jobs.PostJobOverview.websiteIsRequired',
    defaultMessage: 'Application URL is required',
    description,
  },
  emailIsRequired: {
    id: 'jobs.PostJobOverview.emailIsRequired',
    defaultMessage: 'Contact email is required',
    description,
  },
  emailMustBeValid: {
    id: 'jobs.PostJobOverview.emailMustBeValid',
    defaultMessage: 'Contact email must be valid',
    description,
  },
  phoneIsRequired: {
    id: 'jobs.PostJobOverview.phoneIsRequired',
    defaultMessage: 'Contact phone number is required',
    description,
  },
  amountIsRequired: {
    id: 'jobs.PostJobOverview.amountIsRequired',
    defaultMessage: 'Amount is required',
    description,
  },
  minAmountRequired: {
    id: 'jobs.PostJobOverview.minAmountRequired',
    defaultMessage: 'Min amount is required',
    description,
  },
  maxAmountRequired: {
    id: 'jobs.PostJobOverview.maxAmountRequired',
    defaultMessage: 'Max amount is required',
    description,
  },
  maxAmountHigherThan: {
    id: 'jobs.PostJobOverview.maxAmountHigherThan',
    defaultMessage: 'Max must be higher than Min',
    description,
  },
  amountIsNumber: {
    id: 'jobs.PostJobOverview.amountIsNumber',
    defaultMessage: 'Please enter a number',
    description,
  },
});

export const descriptionMinLengthMessage = defineMessage<{ descriptionMinLength: number }>({
  id: 'jobs.PostJobOverview.descriptionMinLength',
  defaultMessage: 'The job description must be at least {descriptionMinLength} characters',
  description,
});

export const descriptionMaxLengthMessage = defineMessage<{ descriptionMaxLength: number }>({
  id: 'jobs.PostJobOverview.descriptionMaxLength',
  defaultMessage: 'The job description must be at most {descriptionMaxLength} characters',
  description,
});
