import { defineMessage, defineMessages } from 'react-intl';
import { ReportReasonType } from '@/graphql/generated/schema';

export const screenTitles = defineMessages({
  [ReportReasonType.User]: {
    id: 'screen.reportReasons.userScreenTitle',
    defaultMessage: 'Report User',
    description: 'Title while a person is reported',
  },
  [ReportReasonType.Item]: {
    id: 'screen.reportReasons.listingScreenTitle',
    defaultMessage: 'Report Item',
    description: 'Title while an item for sale is reported',
  },
  [ReportReasonType.Job]: {
    id: 'screen.reportReasons.jobScreenTitle',
    defaultMessage: 'Report Job',
    description: 'Title while a job is reported',
  },
  [ReportReasonType.Ads]: {
    id: 'screen.reportReasons.adScreenTitle',
    defaultMessage: 'Report Ad',
    description: 'Title while an ad is reported',
  },
});

export const listTitles = defineMessages({
  [ReportReasonType.User]: {
    id: 'screen.reportReasons.userListTitle',
    defaultMessage: 'Why do you want to report this user?',
    description: 'Heading above the reasons to report a person',
  },
  [ReportReasonType.Item]: {
    id: 'screen.reportReasons.listingListTitle',
    defaultMessage: 'Why do you want to report this item?',
    description: 'Heading above the reasons to report an item for sale',
  },
  [ReportReasonType.Job]: {
    id: 'screen.reportReasons.jobListTitle',
    defaultMessage: 'Why do you want to report this job?',
    description: 'Heading above the reasons to report a job',
  },
  [ReportReasonType.Ads]: {
    id: 'screen.reportReasons.adListTitle',
    defaultMessage: 'Why do you want to report this ad?',
    description: 'Heading above the reasons to report an ad',
  },
});

export const reportMessages = defineMessages({
  noneOfTheAbove: {
    id: 'screen.reportReasons.noneOfTheAbove',
    defaultMessage: 'None of the above',
    description: 'The last reason of the list; people then write what is wrong',
  },
  cancel: {
    id: 'screen.reportReasons.cancel',
    defaultMessage: 'Cancel',
    description: 'Closes the report without sending it',
  },
  reportingReasons: {
    id: 'report.submitReportPage.reportingReasons',
    defaultMessage: 'Reporting reasons',
    description: 'Heading above the reasons that have been chosen',
  },
  note: {
    id: 'report.submitReportPage.noteText',
    defaultMessage: 'Add a note',
    description: 'Label of the field in which people write what is wrong',
  },
  optionalNote: {
    id: 'report.submitReportPage.noteOptionalText',
    defaultMessage: 'Add a note (optional)',
    description: 'Label of the same field where it can stay empty',
  },
  noteRequired: {
    id: 'report.submitReportPage.noteRequired',
    defaultMessage: 'Please add a note',
    description: 'Below the empty field for a note that is needed',
  },
  blockUser: {
    id: 'report.submitReportPage.blockUserTitle',
    defaultMessage: 'Block this user?',
    description: 'Label of the switch that also blocks the reported person',
  },
  blockUserText: {
    id: 'report.submitReportPage.blockUserMessage',
    defaultMessage: 'You won’t be able to send each other messages or offers.',
    description: 'What it means to block the reported person',
  },
  learnMore: {
    id: 'report.submitReportPage.learnMore',
    defaultMessage: 'Learn more',
    description: 'Opens the help article about reporting and blocking',
  },
  submit: {
    id: 'report.submitReportPage.submitReport',
    defaultMessage: 'Submit report',
    description: 'Sends the report',
  },
  thanks: {
    id: 'report.submitReportPage.thanks',
    defaultMessage: 'Thank you. We’ll look into it.',
    description: 'Shown for a moment once a report has been sent',
  },
});

export const blockSwitchMessage = defineMessage<{ enabledType: string }>({
  id: 'report.submitReportPage.ariaSwitchMessage',
  defaultMessage: 'block switch is {enabledType}',
  description: 'Names the switch for screen readers. It is "on" or "off"',
});
