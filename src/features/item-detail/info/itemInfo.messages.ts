import { defineMessage, defineMessages, type MessageTag } from 'react-intl';

export const itemInfoMessages = defineMessages({
  freeShipping: {
    id: 'listings.ItemInfo.freeShipping',
    defaultMessage: 'Free shipping',
    description: 'The seller pays for the parcel',
  },
  shipsFor: {
    id: 'listings.ItemInfo.shipsFor',
    defaultMessage: 'Ships for',
    description: 'Stands before the price of the parcel',
  },
  callForDetails: {
    id: 'listings.ItemInfo.callForDetails',
    defaultMessage: 'Call for details',
    description: 'In place of a price that the dealer names on the phone only',
  },
  goodDeal: {
    id: 'listings.goodDealBadge.goodDeal',
    defaultMessage: 'Good Deal',
    description: 'Badge of an item that costs less than similar ones',
  },
  odometer: {
    id: 'listings.AutoDetails.odometer',
    defaultMessage: 'Odometer',
    description: 'Names the icon beside the miles of a car',
  },
  fuelEfficiency: {
    id: 'listings.AutoDetails.fuelEfficiency',
    defaultMessage: 'Fuel efficiency',
    description: 'Names the icon beside the miles per gallon of a car',
  },
  vin: {
    id: 'listings.AutoDetails.vin',
    defaultMessage: 'VIN',
    description: 'Stands before the identification number of a car',
  },
});

export const postedLocationMessage = defineMessage<{ location: string }>({
  id: 'listings.ItemInfo.postedLocationMessage',
  defaultMessage: 'Posted in {location}',
  description: 'Where an item is, without the time of posting',
});

export const postedDateMessage = defineMessage<{ postedDate: string }>({
  id: 'listings.ItemInfo.postedDateMessage',
  defaultMessage: 'Posted {postedDate} ago',
  description: 'When an item was posted, such as "3 days"',
});

export const editedMessage = defineMessage<{ lastEdited: string }>({
  id: 'listings.ItemInfo.editedMessage',
  defaultMessage: 'Last updated {lastEdited} ago',
  description: 'When the seller last changed or confirmed the item, such as "3 days"',
});

export const locationMessage = defineMessage<{ location: string }>({
  id: 'listings.ItemInfo.locationMessage',
  defaultMessage: 'in {location}',
  description: 'Follows the time of posting in the same line',
});

export const conditionMessage = defineMessage<{ condition: string }>({
  id: 'listings.ItemInfo.conditionMessage',
  defaultMessage: 'Condition: {condition}',
  description: 'Condition of an item, such as "Used"',
});

export const categoriesMessage = defineMessage<{ categories: string }>({
  id: 'listings.ItemInfo.categories',
  defaultMessage: 'Listed in categories: {categories}',
  description: 'What a screen reader says in place of the bare names of the categories',
});

export const goodDealTooltipMessage = defineMessage<{ bold: MessageTag }>({
  id: 'listings.goodDealBadge.tooltipMessage',
  defaultMessage:
    "Based on similar listings, you'd <bold>score</bold> this item at a lower than <bold>average</bold> price.",
  description: 'Explains the badge "Good Deal"',
});

export const milesMessage = defineMessage<{ miles: string }>({
  id: 'listings.AutoDetails.miles',
  defaultMessage: '{miles} Miles',
  description: 'Distance that a car has been driven',
});

export const mpgMessage = defineMessage<{ mpg: string }>({
  id: 'listings.AutoDetails.mpg',
  defaultMessage: '{mpg} MPG',
  description: 'Miles per gallon in the city and on the highway, such as "22/30"',
});
