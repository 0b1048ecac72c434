import { defineMessages } from 'react-intl';

export const sliderMessages = defineMessages({
  minimum: {
    id: 'core.Slider.minimum',
    defaultMessage: 'Minimum',
    description: 'Lower end of a chosen range',
  },
  maximum: {
    id: 'core.Slider.maximum',
    defaultMessage: 'Maximum',
    description: 'Upper end of a chosen range',
  },
});
