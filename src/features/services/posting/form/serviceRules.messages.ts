import { defineMessage } from 'react-intl';

export const rulesMessages = {
  fieldRequired: defineMessage({
    id: 'services.PostServiceOverview.fieldRequired',
    defaultMessage: 'This field is required',
    description: 'Below an empty field of the service form',
  }),
  businessNameMinLength: defineMessage<{ businessNameMinLength: number }>({
    id: 'services.PostServiceOverview.businessNameMinLength',
    defaultMessage: 'The service businessName must be at least {businessNameMinLength} characters',
    description: 'Below a business name that is too short',
  }),
  businessNameMaxLength: defineMessage<{ businessNameMaxLength: number }>({
    id: 'services.PostServiceOverview.businessNameMaxLength',
    defaultMessage: 'The service businessName must be at most {businessNameMaxLength} characters',
    description: 'Below a business name that is too long',
  }),
  introductionMinLength: defineMessage<{ introductionMinLength: number }>({
    id: 'services.PostServiceOverview.introductionMinLength',
    defaultMessage: 'The service introduction must be at least {introductionMinLength} characters',
    description: 'Below an introduction that is too short',
  }),
  introductionMaxLength: defineMessage<{ introductionMaxLength: number }>({
    id: 'services.PostServiceOverview.introductionMaxLength',
    defaultMessage: 'The service introduction must be at most {introductionMaxLength} characters',
    description: 'Below an introduction that is too long',
  }),
  containsContactInfo: defineMessage({
    id: 'services.PostServiceOverview.containsContactInfo',
    defaultMessage: 'Phone numbers, emails, or web links are not allowed.',
    description: 'Below a text that would lead customers past the app',
  }),
  yearFoundedValidation: defineMessage({
    id: 'services.PostServiceOverview.yearFoundedValidation',
    defaultMessage: 'Please enter a valid year',
    description: 'Below a year that is none',
  }),
  yearFoundedMaxValue: defineMessage<{ year: string }>({
    id: 'services.PostServiceOverview.yearFoundedMaxValue',
    defaultMessage: 'Year founded cannot be later than {year}',
    description: 'Below a year that is still to come',
  }),
  locationValidation: defineMessage({
    id: 'services.PostServiceOverview.locationValidation',
    defaultMessage: 'Please enter a valid zip code',
    description: 'Below a ZIP code that is none',
  }),
  startingPriceValidation: defineMessage({
    id: 'services.PostServiceOverview.startingPriceValidation',
    defaultMessage: 'Please enter a valid starting price',
    description: 'Below a price that is none',
  }),
  minPriceValidation: defineMessage({
    id: 'services.PostServiceOverview.minPriceValidation',
    defaultMessage: 'Please enter a valid min price',
    description: 'Below the lower of two prices, when it is none',
  }),
  maxPriceValidation: defineMessage({
    id: 'services.PostServiceOverview.maxPriceValidation',
    defaultMessage: 'Please enter a valid max price',
    description: 'Below the higher of two prices, when it is none',
  }),
  maxPriceAllowed: defineMessage({
    id: 'services.PostServiceOverview.maxPriceAllowed',
    defaultMessage: 'Price is higher than the allowed limit',
    description: 'Below a price that is too high',
  }),
  maxTwoDecimals: defineMessage({
    id: 'services.PostServiceOverview.maxTwoDecimals',
    defaultMessage: 'Price must have at most 2 decimal places',
    description: 'Below a price with parts of a cent',
  }),
  maxPriceHigherThan: defineMessage({
    id: 'services.PostServiceOverview.maxPriceHigherThan',
    defaultMessage: 'Max must be higher than Min',
    description: 'Below the higher of two prices, when it is the lower one',
  }),
};
