import { defineMessages } from 'react-intl';

const description = 'Developers set how often people are asked for push notifications';

export const fatigueLogicMessages = {
  smallCooldown: defineMessages({
    label: { id: 'fatigueLogicSettings.smallCooldownLabel', defaultMessage: 'Small Cooldown', description },
    help: {
      id: 'fatigueLogicSettings.smallCooldownHelp',
      defaultMessage:
        'The first cooldown time before a new push notification permission can be sent (in minutes).',
      description,
    },
    number: {
      id: 'fatigueLogicSettings.smallCooldownNumber',
      defaultMessage: 'Small cooldown must be a number',
      description,
    },
    required: {
      id: 'fatigueLogicSettings.smallCooldownRequired',
      defaultMessage: 'Small cooldown is required.',
      description,
    },
    min: {
      id: 'fatigueLogicSettings.smallCooldownMin',
      defaultMessage: 'Small cooldown must be at least 0.',
      description,
    },
  }),
  bigCooldown: defineMessages({
    label: { id: 'fatigueLogicSettings.bigCooldownLabel', defaultMessage: 'Big Cooldown', description },
    help: {
      id: 'fatigueLogicSettings.bigCooldownHelp',
      defaultMessage:
        'The second cooldown time before a new push notification permission can be sent (in minutes).',
      description,
    },
    number: {
      id: 'fatigueLogicSettings.bigCooldownNumber',
      defaultMessage: 'Big cooldown must be a number',
      description,
    },
    required: {
      id: 'fatigueLogicSettings.bigCooldownRequired',
      defaultMessage: 'Big cooldown is required.',
      description,
    },
    min: {
      id: 'fatigueLogicSettings.bigCooldownMin',
      defaultMessage: 'Big cooldown must be equal to or greater than the small cooldown.',
      description,
    },
  }),
  seenLimit: defineMessages({
    label: { id: 'fatigueLogicSettings.seenLimitLabel', defaultMessage: 'Seen Limit', description },
    help: {
      id: 'fatigueLogicSettings.seenLimitHelp',
      defaultMessage: 'Threshold value for transitioning from small cooldowns into big cooldowns',
      description,
    },
    number: {
      id: 'fatigueLogicSettings.seenLimitNumber',
      defaultMessage: 'Seen Limit must be a number',
      description,
    },
    required: {
      id: 'fatigueLogicSettings.seenLimitRequired',
      defaultMessage: 'Seen limit is required.',
      description,
    },
    min: {
      id: 'fatigueLogicSettings.seenLimitMin',
      defaultMessage: 'Seen limit must be at least 1.',
      description,
    },
  }),
};
