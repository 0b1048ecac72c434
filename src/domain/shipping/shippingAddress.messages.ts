import { defineMessages } from 'react-intl';

export const shippingAddressMessages = defineMessages({
  name: {
    id: 'shipping_address_screen.name_label',
    defaultMessage: 'Full name',
    description: 'Names the field for who gets the parcel',
  },
  street: {
    id: 'shipping_address_screen.address_label',
    defaultMessage: 'Address',
    description: 'Stands above the two fields for street and apartment',
  },
  street1Hint: {
    id: 'shipping_address_screen.address_line1_hint',
    defaultMessage: 'Street address',
    description: 'Stands in the empty field for the street',
  },
  street2Hint: {
    id: 'shipping_address_screen.address_line2_hint',
    defaultMessage: 'Apartment, suite or floor (optional)',
    description: 'Stands in the empty field for what follows the street',
  },
  city: {
    id: 'shipping_address_screen.city_label',
    defaultMessage: 'City',
    description: 'Names the field for the city of an address',
  },
  state: {
    id: 'shipping_address_screen.state_label',
    defaultMessage: 'State',
    description: 'Names the narrow field for the two letters of the state',
  },
  zip: {
    id: 'shipping_address_screen.zipcode_label',
    defaultMessage: 'ZIP code',
    description: 'Names the field for the ZIP code of an address',
  },
  submit: {
    id: 'shipping_address_screen.submit_button_txt',
    defaultMessage: 'Save address',
    description: 'Button below the form for an address',
  },
  missing: {
    id: 'shipping_address_screen.missing',
    defaultMessage: 'Required',
    description: 'Below a field of an address that has been left empty. The field for the state is narrow',
  },
  shippingAddress: {
    id: 'shipping_offer_screen.shipping_adress_label',
    defaultMessage: 'Shipping address',
    description: 'Stands above the address to which a parcel goes',
  },
  required: {
    id: 'shipping_offer_screen.required-label',
    defaultMessage: '(required)',
    description: 'Follows the heading of what a buyer still has to add',
  },
  addressError: {
    id: 'shipping_offer_screen.address-error',
    defaultMessage: 'Please add an address.',
    description: 'Stands in place of an address when somebody tries to go on without one',
  },
});
