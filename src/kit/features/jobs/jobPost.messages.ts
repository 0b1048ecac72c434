import { defineMessage, defineMessages, type MessageTag } from 'react-intl';

const status = 'State of a job that somebody has posted';

export const jobPostMessages = defineMessages({
  edit: { id: 'jobs.JobPostItem.edit', defaultMessage: 'Edit', description: 'Changes a posted job' },
  close: { id: 'jobs.JobPostItem.close', defaultMessage: 'Close', description: 'Ends a posted job' },
  unlisted: { id: 'jobs.useJobPostStatusLabel.unlisted', defaultMessage: 'Unlisted', description: status },
  pending: { id: 'jobs.useJobPostStatusLabel.pending', defaultMessage: 'Under review', description: status },
});

export const activeMessage = defineMessage<{ days: number }>({
  id: 'jobs.useJobPostStatusLabel.active',
  defaultMessage: 'Active · {days, plural, one {# day} other {# days}} left',
  description: status,
});

export const dueMessage = defineMessage<{ date: string }>({
  id: 'jobs.useJobPostStatusLabel.dueDate',
  defaultMessage: 'Expires {date}',
  description: status,
});

export const closedMessage = defineMessage<{ date: string }>({
  id: 'jobs.useJobPostStatusLabel.closed',
  defaultMessage: 'Closed · {date}',
  description: status,
});

export const hiredMessage = defineMessage<{ date: string }>({
  id: 'jobs.useJobPostStatusLabel.hired',
  defaultMessage: 'Hired · {date}',
  description: status,
});

export const expiredMessage = defineMessage<{ date: string }>({
  id: 'jobs.useJobPostStatusLabel.expired',
  defaultMessage: 'Expired · {date}',
  description: status,
});

export const reportingMessages = defineMessages({
  title: {
    id: 'jobs.ReportingDialog.title',
    defaultMessage: 'Get my data',
    description: 'Title of the dialog that sends employers how their jobs do',
  },
  inputLabel: {
    id: 'jobs.ReportingDialog.inputLabel',
    defaultMessage: 'Time period',
    description: 'Of the data that employers ask for',
  },
  sendButton: {
    id: 'jobs.ReportingDialog.sendButton',
    defaultMessage: 'Send my data',
    description: 'Sends employers how their jobs do',
  },
  footerText: {
    id: 'jobs.ReportingDialog.footerText',
    defaultMessage:
      'By clicking the button above you grant Lindora permission to contact you regarding the Jobs Service',
    description: 'Below "Send my data"',
  },
});

export const reportingDescriptionMessage = defineMessage<{ bold: MessageTag; email: string }>({
  id: 'jobs.ReportingDialog.description',
  defaultMessage:
    'A link to a <bold>CSV file</bold> with your performance data will be sent to <bold>{email}</bold>',
  description: 'Above the time period in "Get my data"',
});
