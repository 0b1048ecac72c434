import { defineMessages } from 'react-intl';

export const comingSoonMessages = defineMessages({
  areYouSureTitle: {
    id: 'phoenix.useCameraRollComingSoonDialog.areYouSureTitle',
    defaultMessage: 'Are you sure?',
    description: 'Asked before a started listing is given up for the other way of posting',
  },
  areYouSureDescription: {
    id: 'phoenix.useCameraRollComingSoonDialog.areYouSureDescription',
    defaultMessage:
      "You will lose the photo(s) you've taken and the current listing details if you switch back.",
    description: 'What is given up',
  },
  areYouSureAction: {
    id: 'phoenix.useCameraRollComingSoonDialog.areYouSureAction',
    defaultMessage: 'Yes',
    description: 'Gives the started listing up',
  },
  title: {
    id: 'phoenix.useCameraRollComingSoonDialog.comingSoonTitle',
    defaultMessage: 'Camera roll upload\ncoming soon!',
    description: 'Why photos can’t be picked from the phone yet',
  },
  description: {
    id: 'phoenix.useCameraRollComingSoonDialog.comingSoonDescription',
    defaultMessage:
      'If you need to upload photos from your camera roll, switch back to the old posting experience.',
    description: 'What to do instead',
  },
  action: {
    id: 'phoenix.useCameraRollComingSoonDialog.comingSoonAction',
    defaultMessage: 'Switch back',
    description: 'Leads to posting step by step',
  },
});
