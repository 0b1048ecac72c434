import { defineMessage, defineMessages } from 'react-intl';

export const quickRepliesMessages = defineMessages({
  title: {
    id: 'quickReplies.title',
    defaultMessage: 'Quick Replies',
    description: 'Heading of the answers that a business has written in advance',
  },
  description: {
    id: 'quickReplies.description',
    defaultMessage:
      'Quick Replies help you respond faster to common customer questions. Create a reply here, and it will appear as a quick-select option in your message threads. You can add up to five Quick Replies and edit them anytime.',
    description: 'Explains the answers that a business can write in advance',
  },
  create: {
    id: 'quickReplies.createButton',
    defaultMessage: 'Create',
    description: 'Begins another answer in advance',
  },
  edit: {
    id: 'quickReplies.bottomSheet.edit',
    defaultMessage: 'Edit',
    description: 'Changes an answer that was written in advance',
  },
  delete: {
    id: 'quickReplies.bottomSheet.delete',
    defaultMessage: 'Delete',
    description: 'Deletes an answer that was written in advance, after a question',
  },
  deleteTitle: {
    id: 'quickReplies.bottomSheet.deleteDialogTitle',
    defaultMessage: 'Delete Quick Reply?',
    description: 'Question before an answer is deleted',
  },
  deleteDescription: {
    id: 'quickReplies.bottomSheet.deleteDialogDescription',
    defaultMessage: 'This action cannot be undone.',
    description: 'Explains the question before an answer is deleted',
  },
  deleteCancel: {
    id: 'quickReplies.bottomSheet.deleteDialogCancel',
    defaultMessage: 'Cancel',
    description: 'Keeps the answer',
  },
  deleteConfirm: {
    id: 'quickReplies.bottomSheet.deleteDialogDelete',
    defaultMessage: 'Delete',
    description: 'Deletes the answer for good',
  },
  deleting: {
    id: 'quickReplies.bottomSheet.deleteDialogLoadingMessage',
    defaultMessage: 'Deleting Quick Reply',
    description: 'Shown while an answer is being deleted',
  },
  deleteFailed: {
    id: 'quickReplies.bottomSheet.deleteModalError',
    defaultMessage: 'Failed to delete Quick Reply',
    description: 'Shown when an answer could not be deleted',
  },
});

export const replyMenuMessage = defineMessage<{ title: string }>({
  id: 'quickReplies.menu',
  defaultMessage: 'Edit or delete "{title}"',
  description: 'Name of the button beside an answer that was written in advance',
});

export const createQuickReplyMessages = defineMessages({
  title: {
    id: 'createQuickReplies.title',
    defaultMessage: 'Create a Quick Reply',
    description: 'Heading of the form for an answer in advance',
  },
  description: {
    id: 'createQuickReplies.description',
    defaultMessage:
      'Complete the fields below to create a Quick Reply for common customer questions. You can personalize it in the chat and edit it anytime.',
    description: 'Explains the form for an answer in advance',
  },
  save: {
    id: 'createQuickReplies.save',
    defaultMessage: 'Save',
    description: 'Saves an answer in advance',
  },
  label: {
    id: 'createQuickReplies.label',
    defaultMessage: 'Label (required)',
    description: 'Field for what stands on the button that inserts the answer',
  },
  message: {
    id: 'createQuickReplies.message',
    defaultMessage: 'Message (required)',
    description: 'Field for the answer itself',
  },
  labelRequired: {
    id: 'createQuickReplies.labelRequired',
    defaultMessage: 'Label is required',
    description: 'Error below an empty field',
  },
  messageRequired: {
    id: 'createQuickReplies.messageRequired',
    defaultMessage: 'Message is required',
    description: 'Error below an empty field',
  },
});
