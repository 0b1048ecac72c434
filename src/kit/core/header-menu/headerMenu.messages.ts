import { defineMessage, defineMessages } from 'react-intl';

export const headerMenuMessages = {
  ...defineMessages({
    more: {
      id: 'core.headerMenu.more',
      defaultMessage: 'More',
      description: 'Holds the categories for which a row has no room',
    },
    moreLabel: {
      id: 'core.headerMenu.moreMessage',
      defaultMessage: 'More categories',
      description: 'Spoken name of "More"',
    },
    howToUse: {
      id: 'core.headerMenu.howToUse',
      defaultMessage:
        'Navigate Categories by tabbing to the major areas. Use the Down key to open the subcategory and then use the Down key once more to enter it. Navigate the subcategory using the Up and down keys. Once on the subcategory you are interested in. Use the Enter key to navigate to that page.',
      description: 'Tells screen readers how to go through the categories',
    },
  }),
  menuTitle: defineMessage<{ heading: string }>({
    id: 'core.HeaderMenu.HeaderMenuItem.menuTitle',
    defaultMessage: 'Sub categories for {heading}',
    description: 'Spoken name of the list below a category',
  }),
};
