import { defineMessage, defineMessages } from 'react-intl';

export const reportMessages = defineMessages({
  noneOfTheAbove: {
    id: 'profile.profileReportUserDialog.noneOfAbove',
    defaultMessage: 'None of the above',
    description: 'The last reason of the list; people then write what is wrong',
  },
  youSelected: {
    id: 'profile.profileReportUserDialog.youSelected',
    defaultMessage: 'You selected:',
    description: 'Above the reason that has been chosen',
  },
  note: {
    id: 'profile.profileReportUserDialog.requiredNoteText',
    defaultMessage: 'Add a note',
    description: 'Label of the field in which people write what is wrong',
  },
  optionalNote: {
    id: 'profile.profileReportUserDialog.noteText',
    defaultMessage: 'Add a note (optional)',
    description: 'Label of the same field where it can stay empty',
  },
  noteRequired: {
    id: 'profile.profileReportUserDialog.noteRequired',
    defaultMessage: 'Please add a note',
    description: 'Below the empty field for a note that is needed',
  },
  submit: {
    id: 'profile.profileReportUserDialog.submitReport',
    defaultMessage: 'Submit report',
    description: 'Sends the report',
  },
  successTitle: {
    id: 'profile.profileReportUserDialog.successfulSubmitTitle',
    defaultMessage: 'Report successfully submitted',
    description: 'Above a report that has been sent',
  },
  successText: {
    id: 'profile.profileReportUserDialog.successfulSubmitMessage',
    defaultMessage: "We'll look into this and follow up with you if we need more info.",
    description: 'What happens with a report that has been sent',
  },
  additionalNote: {
    id: 'profile.profileReportUserDialog.addlNote',
    defaultMessage: 'Additional note:',
    description: 'Above the note of a report that has been sent',
  },
});

export const reportUserMessages = defineMessages({
  title: {
    id: 'profile.profileReportUserDialog.title',
    defaultMessage: 'Report User',
    description: 'Title while a person is reported',
  },
  question: {
    id: 'profile.profileReportUserDialog.reasonQuestion',
    defaultMessage: 'Why do you want to report this user?',
    description: 'Above the reasons to report a person',
  },
  blockUser: {
    id: 'profile.profileReportUserDialog.blockUserTitle',
    defaultMessage: 'Block this user?',
    description: 'Label of the switch that also blocks the reported person',
  },
  blockUserText: {
    id: 'profile.profileReportUserDialog.blockUserMessage',
    defaultMessage: "You won't be able to send each other messages or offers.",
    description: 'What it means to block the reported person',
  },
  blockedUser: {
    id: 'profile.profileReportUserDialog.blockedUserTitle',
    defaultMessage: 'You have blocked this user:',
    description: 'Above what it means that the reported person has been blocked',
  },
  learnMore: {
    id: 'profile.profileReportUserDialog.learnMore',
    defaultMessage: 'Learn more',
    description: 'Opens the help article about reporting and blocking',
  },
  learnMoreLabel: {
    id: 'profile.profileReportUserDialog.learnMoreAria',
    defaultMessage: 'Learn more about user blocking',
    description: 'Screen reader name of the link to the help article about reporting and blocking',
  },
  error: {
    id: 'profile.profileReportUserDialog.error',
    defaultMessage: 'Error:',
    description: 'Before the reason why the report could not be sent',
  },
});

export const blockUserSwitchMessage = defineMessage<{ enabledType: string }>({
  id: 'profile.profileReportUserDialog.ariaSwitchMessage',
  defaultMessage: 'Block this user? block switch is currently {enabledType}',
  description: 'Names the switch for screen readers. It is "on" or "off"',
});

export const reportItemMessages = defineMessages({
  title: {
    id: 'commerce.ReportItemDialog.ReportItemReasons.title',
    defaultMessage: 'Report Item',
    description: 'Title while an item for sale is reported',
  },
  jobTitle: {
    id: 'commerce.ReportItemDialog.ReportItemReasons.jobTitle',
    defaultMessage: 'Report Job',
    description: 'Title while a job is reported',
  },
  question: {
    id: 'commerce.ReportItemDialog.ReportItemReasons.header',
    defaultMessage: 'Why do you want to report this item?',
    description: 'Above the reasons to report an item for sale',
  },
  jobQuestion: {
    id: 'commerce.ReportItemDialog.ReportItemReasons.jobHeader',
    defaultMessage: 'Why do you want to report this job?',
    description: 'Above the reasons to report a job',
  },
});

export const soldByMessage = defineMessage<{ username: string }>({
  id: 'commerce.ReportItemDialog.ReportItemReasons.soldBy',
  defaultMessage: 'Sold by: {username}',
  description: 'Who sells the reported item',
});
