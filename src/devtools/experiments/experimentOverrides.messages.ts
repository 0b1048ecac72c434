import { defineMessage, defineMessages } from 'react-intl';

export const experimentOverridesMessages = defineMessages({
  idType: {
    id: 'experimentation.ExperimentOverridesRow.idType',
    defaultMessage: 'Type',
    description: 'Label of what an experiment puts into groups: devices or people',
  },
  status: {
    id: 'experimentation.ExperimentOverridesRow.status',
    defaultMessage: 'Status',
    description: 'Label of whether an experiment runs',
  },
  description: {
    id: 'experimentation.ExperimentOverridesRow.description',
    defaultMessage: 'Description',
    description: 'Label of what an experiment is about',
  },
  layerId: {
    id: 'experimentation.ExperimentOverridesRow.layerId',
    defaultMessage: 'LayerId',
    description: 'Label of the layer that an experiment belongs to',
  },
});

export const variantMessage = defineMessage<{ variant: string }>({
  id: 'experimentation.ExperimentOverridesRow.variant',
  defaultMessage: 'Variant: {variant}',
  description: 'Group of an experiment that this person is in',
});
