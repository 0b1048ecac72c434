import { defineMessage } from 'react-intl';

export const promotedTitleMessage = defineMessage({
  id: 'promotions.carouselInfo.title',
  defaultMessage: 'Promoted',
  description: 'Title of the sheet that explains promoted items',
});
