import { defineMessages } from 'react-intl';

export const moduleGridMessages = defineMessages({
  seeMore: {
    id: 'search-stack.modular-items.module-grid.see-more',
    defaultMessage: 'See more',
    description: 'Below some tiles of a module: opens all of them',
  },
});
