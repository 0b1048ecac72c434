import { defineMessages } from 'react-intl';

export const imageSearchMessages = defineMessages({
  open: {
    id: 'search.imageSearchEntryPoint.label',
    defaultMessage: 'Search by image',
    description: 'Name of the button in the search field that opens the camera',
  },
  highlight: {
    id: 'search.imageSearchEntryPoint.imageSearchHighlightMessage',
    defaultMessage: 'Try using your camera\nto search for an item',
    description: 'Points out the button in the search field that opens the camera',
  },
  title: {
    id: 'search.imageSearchScreen.headerTitle',
    defaultMessage: 'Search by image',
    description: 'Title over the camera whose photo is searched for',
  },
  close: {
    id: 'search.imageSearchScreen.closeButton',
    defaultMessage: 'close',
    description: 'Name of the button that leaves the camera',
  },
});
