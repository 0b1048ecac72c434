import { defineMessages, type MessageDescriptor } from 'react-intl';
import { OS } from '@/platform/device/os';

/** Notification prompts by occasion: what the dialog says before the phone asks. */
export interface PushPromptText {
  title: MessageDescriptor;
  description?: MessageDescriptor;
  label: MessageDescriptor;
  cancelableText?: MessageDescriptor;
}

const cancelText = OS === 'android' ? 'Not now' : 'Cancel';
const aboutMessages =
  'Allowing notifications allows us to notify you when you receive messages from buyers and sellers.';

export const DEFAULT_PROMPT_TEXT: PushPromptText = defineMessages({
  title: {
    id: 'push_permission_request_dialog.default.title',
    defaultMessage: 'Never miss a message',
    description: 'Title of the question whether to allow notifications',
  },
  description: {
    id: 'push_permission_request_dialog.default.description',
    defaultMessage: aboutMessages,
    description: 'What notifications are good for',
  },
  label: {
    id: 'push_permission_request_dialog.default.title.label',
    defaultMessage: OS === 'ios' ? 'Enable' : 'Next',
    description: 'Goes on to the phone’s own question',
  },
});

export const APP_LAUNCH_PROMPT: PushPromptText = {
  ...DEFAULT_PROMPT_TEXT,
  label: { ...DEFAULT_PROMPT_TEXT.label, defaultMessage: 'Next' },
};

export const PROMOTE_PROMPT_TEXT: PushPromptText = defineMessages({
  title: {
    id: 'push_permission_request_dialog.item_promotion.title',
    defaultMessage: 'Never miss a message',
    description: 'Title of the question whether to allow notifications, after an item was promoted',
  },
  description: {
    id: 'push_permission_request_dialog.item_promotion.description',
    defaultMessage: aboutMessages,
    description: 'What notifications are good for, after an item was promoted',
  },
  label: {
    id: 'push_permission_request_dialog.item_promotion.title.label',
    defaultMessage: 'Next',
    description: 'Goes on to the phone’s own question',
  },
});

export const SAVED_ITEM_PROMPT_TEXT: PushPromptText = defineMessages({
  title: {
    id: 'push_permission_request_dialog.first_saved_item.title',
    defaultMessage: 'Allow push notifications on your saved items',
    description: 'Question whether to allow notifications, after the first item was saved',
  },
  label: {
    id: 'push_permission_request_dialog.first_saved_item.label',
    defaultMessage: 'Continue',
    description: 'Goes on to the phone’s own question',
  },
  cancelableText: {
    id: 'push_permission_request_dialog.first_saved_item.cancel_text',
    defaultMessage: cancelText,
    description: 'Declines notifications',
  },
});

export const SEARCH_ALERT_PROMPT_TEXT: PushPromptText = defineMessages({
  title: {
    id: 'push_permission_request_dialog.first_search_alert.title',
    defaultMessage: 'Allow push notifications for search alerts',
    description: 'Question whether to allow notifications, after the first search was saved',
  },
  label: {
    id: 'push_permission_request_dialog.first_search_alert.label',
    defaultMessage: 'Continue',
    description: 'Goes on to the phone’s own question',
  },
  cancelableText: {
    id: 'push_permission_request_dialog.first_search_alert.cancel_text',
    defaultMessage: cancelText,
    description: 'Declines notifications',
  },
});

export const COMMUNITY_POST_PROMPT_TEXT: PushPromptText = defineMessages({
  title: {
    id: 'push_permission_request_dialog.community_post.title',
    defaultMessage: 'Stay updated!',
    description: 'Title of the question whether to allow notifications, after a question was posted',
  },
  description: {
    id: 'push_permission_request_dialog.community_post.description',
    defaultMessage: 'Turn on notifications to get alerts when someone replies to your community posts.',
    description: 'What notifications are good for, after a question was posted',
  },
  label: {
    id: 'push_permission_request_dialog.community_post.label',
    defaultMessage: 'Continue',
    description: 'Goes on to the phone’s own question',
  },
  cancelableText: {
    id: 'push_permission_request_dialog.community_post.cancel_text',
    defaultMessage: cancelText,
    description: 'Declines notifications',
  },
});

export const SERVICE_POST_PROMPT_TEXT: PushPromptText = defineMessages({
  title: {
    id: 'push_permission_request_dialog.service_post.title',
    defaultMessage: 'Stay updated!',
    description: 'Title of the question whether to allow notifications, after a service was posted',
  },
  description: {
    id: 'push_permission_request_dialog.service_post.description',
    defaultMessage: 'Turn on notifications to get alerts when someone replies to your service posts.',
    description: 'What notifications are good for, after a service was posted',
  },
  label: {
    id: 'push_permission_request_dialog.service_post.label',
    defaultMessage: 'Continue',
    description: 'Goes on to the phone’s own question',
  },
  cancelableText: {
    id: 'push_permission_request_dialog.service_post.cancel_text',
    defaultMessage: cancelText,
    description: 'Declines notifications',
  },
});
