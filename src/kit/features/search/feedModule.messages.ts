import { defineMessage, defineMessages } from 'react-intl';

export const feedModuleMessages = {
  ...defineMessages({
    seeMore: {
      id: 'search.ModularFeedModuleGridContainer.seeMore',
      defaultMessage: 'See more',
      description: 'Opens the search of which a module shows a few tiles',
    },
  }),
  seeMoreLabel: defineMessage<{ query: string }>({
    id: 'search.ModularFeedModuleGridContainer.seeMoreLabel',
    defaultMessage: 'See more items returned by your search of {query}',
    description: 'Spoken name of what opens the search of a module',
  }),
};
