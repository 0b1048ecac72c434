import { defineMessages } from 'react-intl';

export const inventoryMessages = defineMessages({
  placeholder: {
    id: 'inventory.components.InventorySearchBox.placeholder',
    defaultMessage: 'Search all listings',
    description: 'Stands in the empty field that searches what one business sells',
  },
  noSearchResults: {
    id: 'inventory.components.InventoryEmptySate.noSearchResults',
    defaultMessage: 'No search results',
    description: 'Stands where a business sells nothing that was searched for',
  },
});
