import { defineMessage, defineMessages } from 'react-intl';

const days = 'Days since a job was posted';

/** Stands before the place: "3 days ago · Springfield, IL". */
export const daysAgoMessage = defineMessage<{ days: number }>({
  id: 'jobs.FeedJobRow.daysAgo',
  defaultMessage: '{days, plural, =0 {Today} one {# day ago} other {# days ago}}',
  description: days,
});

/** Begins a sentence: "Posted 3 days ago in Springfield, IL". */
export const postedDaysAgoMessage = defineMessage<{ days: number }>({
  id: 'jobs.JobDetailHeader.daysAgo',
  defaultMessage: '{days, plural, =0 {Posted today} one {Posted # day ago} other {Posted # days ago}}',
  description: days,
});

export const rowPostedMessage = defineMessage<{ prefix: string; place: string }>({
  id: 'jobs.FeedJobRow.posted',
  defaultMessage: '{prefix} · {place}',
  description: 'When or by whom a job was posted, and where it is',
});

export const headerPostedMessage = defineMessage<{ postedDate: string; place: string }>({
  id: 'jobs.JobDetailHeader.posted',
  defaultMessage: '{postedDate} in {place}',
  description: 'When a job was posted, and where it is',
});

export const employerAndLocationMessage = defineMessage<{ employer: string; place: string }>({
  id: 'jobs.JobDetailHeader.employerAndLocation',
  defaultMessage: '{employer} · {place}',
  description: 'Who offers a job, and where it is',
});

export const applyFooterMessage = defineMessage<{ cta: string; redirect: string }>({
  id: 'jobs.ApplyButton.footerText',
  defaultMessage: 'Tapping "{cta}" {redirect}.',
  description: 'Below the button that applies to a job: what a press on it does',
});

export const applyMessages = defineMessages({
  applyNow: {
    id: 'jobs.ApplyButton.applyNow',
    defaultMessage: 'Apply now',
    description: 'Applies to a job on the employer’s page',
  },
  quickApply: {
    id: 'jobs.ApplyButton.quickApply',
    defaultMessage: 'Quick apply',
    description: 'Applies to a job on the employer’s page, in few steps',
  },
  emailNow: {
    id: 'jobs.ApplyButton.emailNow',
    defaultMessage: 'Email now',
    description: 'Applies to a job by e-mail',
  },
  callNow: {
    id: 'jobs.ApplyButton.callNow',
    defaultMessage: 'Call now',
    description: 'Applies to a job by phone',
  },
  emailRedirect: {
    id: 'jobs.ApplyButton.emailRedirect',
    defaultMessage: 'will open your default email app',
    description: 'Follows: Tapping "Email now"',
  },
  callRedirect: {
    id: 'jobs.ApplyButton.callRedirect',
    defaultMessage: 'will open your default phone app',
    description: 'Follows: Tapping "Call now"',
  },
  linkRedirect: {
    id: 'jobs.ApplyButton.linkRedirect',
    defaultMessage: 'takes you to a third-party website',
    description: 'Follows: Tapping "Apply now"',
  },
});

export const incentiveMessages = defineMessages({
  title: {
    id: 'jobs.PostAJobIncentives.title',
    defaultMessage: 'Find your next hire on Lindora',
    description: 'Above the reasons to post a job',
  },
  headingValueProp1: {
    id: 'jobs.PostAJobIncentives.headingValueProp1',
    defaultMessage: 'Expand your reach',
    description: 'Reason to post a job',
  },
  descriptionValueProp1: {
    id: 'jobs.PostAJobIncentives.descriptionValueProp1',
    defaultMessage: 'Reach millions of candidates every month in our dedicated jobs feed',
    description: 'Explains "Expand your reach"',
  },
  headingValueProp2: {
    id: 'jobs.PostAJobIncentives.headingValueProp2',
    defaultMessage: 'Access local candidates',
    description: 'Reason to post a job',
  },
  descriptionValueProp2: {
    id: 'jobs.PostAJobIncentives.descriptionValueProp2',
    defaultMessage: 'Target job seekers through our mobile app and website',
    description: 'Explains "Access local candidates"',
  },
  headingValueProp3: {
    id: 'jobs.PostAJobIncentives.headingValueProp3',
    defaultMessage: 'Introductory pricing',
    description: 'Reason to post a job',
  },
  descriptionValueProp3: {
    id: 'jobs.PostAJobIncentives.descriptionValueProp3',
    defaultMessage: 'Get high value with a 30-day job listing for $25',
    description: 'Explains "Introductory pricing"',
  },
});

export const expiredJobMessages = defineMessages({
  title: {
    id: 'jobs.ExpiredJobState.title',
    defaultMessage: 'Job not found',
    description: 'In place of a job that has expired',
  },
  description: {
    id: 'jobs.ExpiredJobState.description',
    defaultMessage: 'This job is no longer available',
    description: 'In place of a job that has expired',
  },
  ctaLabel: {
    id: 'jobs.ExpiredJobState.ctaLabel',
    defaultMessage: 'Find other jobs',
    description: 'Leads from a job that has expired to the others',
  },
});
