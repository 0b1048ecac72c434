import { defineMessages } from 'react-intl';

export const addressScreenMessages = defineMessages({
  title: {
    id: 'shipping_address_screen.screen_title',
    defaultMessage: 'Shipping address',
    description: 'Title of the page on which a buyer says where a parcel goes',
  },
  returnAddress: {
    id: 'shipping_address_screen.add_return_address',
    defaultMessage: 'Return address',
    description: 'Title of the page on which a seller says where a parcel comes from',
  },
  saving: {
    id: 'shipping_address_screen.saving',
    defaultMessage: 'Saving address',
    description: 'Shown while an address is being saved',
  },
});
