import { defineMessages } from 'react-intl';

export const adPrivacyMessages = defineMessages({
  title: {
    id: 'account-stack.ad-preferences.title',
    defaultMessage: 'Advertising preferences',
    description: 'Title of the screen on which people choose what ads may know of them',
  },
  subtitle: {
    id: 'account-stack.ad-preferences.sub-title',
    defaultMessage: 'Choose how your data may be used for ads. To learn more, read our',
    description: 'Followed by a link to the privacy policy',
  },
  subtitleLink: {
    id: 'account-stack.ad-preferences.sub-title-link',
    defaultMessage: 'Privacy Policy',
    description: 'Link behind "read our"',
  },
  ccpaToggle: {
    id: 'account-stack.ad-preferences.ccpa-opt-out-toggle',
    defaultMessage: 'Do not sell or share my personal information',
    description: 'Switch; on means that the data isn’t sold',
  },
  ccpaOn: {
    id: 'account-stack.ad-preferences.ccpa-opt-out-text-on',
    defaultMessage: 'We don’t sell or share your personal information for advertising.',
    description: 'Below the switch while it is on',
  },
  ccpaOff: {
    id: 'account-stack.ad-preferences.ccpa-opt-out-text-off',
    defaultMessage: 'Your personal information may be shared with partners for advertising.',
    description: 'Below the switch while it is off',
  },
  ppidToggle: {
    id: 'account-stack.ad-preferences.ppid-opt-out-toggle',
    defaultMessage: 'Do not personalize ads across my devices',
    description: 'Switch; on means that ad partners get no id of the user',
  },
  ppidByCcpa: {
    id: 'account-stack.ad-preferences.ppid-opt-out-text-ccpa',
    defaultMessage: 'This is on because you don’t let us sell or share your personal information.',
    description: 'Below the switch while another one decides about it',
  },
  ppidOn: {
    id: 'account-stack.ad-preferences.ppid-opt-out-text-on',
    defaultMessage: 'Our ad partners can’t recognize you on your other devices.',
    description: 'Below the switch while it is on',
  },
  ppidOff: {
    id: 'account-stack.ad-preferences.ppid-opt-out-text-off',
    defaultMessage: 'Our ad partners may show you ads that match what you do on your other devices.',
    description: 'Below the switch while it is off',
  },
});
