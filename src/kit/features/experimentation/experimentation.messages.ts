import { defineMessages } from 'react-intl';

export const experimentationMessages = defineMessages({
  title: {
    id: 'experimentation.ExperimentationDialog.title',
    defaultMessage: 'Experiments',
    description: 'Experimentation dialog title',
  },
  done: {
    id: 'experimentation.ExperimentationDialog.doneButton',
    defaultMessage: 'Done',
    description: 'Done button text',
  },
  search: {
    id: 'experimentation.ExperimentationList.searchPlaceholder',
    defaultMessage: 'Search',
    description: 'Search input placeholder text',
  },
  enabled: {
    id: 'experimentation.ExperimentationList.enabled',
    defaultMessage: 'Enabled',
    description: 'Enabled header text',
  },
  disabled: {
    id: 'experimentation.ExperimentationList.disabled',
    defaultMessage: 'Disabled',
    description: 'Disabled header text',
  },
  enable: {
    id: 'experimentation.ExperimentationDetail.enableText',
    defaultMessage: 'Enable experiments',
    description: 'Enable Experiments switch text',
  },
  apply: {
    id: 'experimentation.ExperimentationDetail.applyButton',
    defaultMessage: 'Apply',
    description: 'Apply button text',
  },
  variations: {
    id: 'experimentation.ExperimentationDetail.variations',
    defaultMessage: 'Variations',
    description: 'Variations section title',
  },
});
