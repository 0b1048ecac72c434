import { defineMessages, type MessageDescriptor } from 'react-intl';
import { isCarsAndTrucks } from '@/config/categories/categoryRules';
import { translate } from '@/config/texts/translate';
import type { ListingCondition } from '@/graphql/generated/schema';

const description = 'How good an item for sale is';

const things: Record<ListingCondition, MessageDescriptor> = defineMessages({
  NEW: { id: 'post-flow.condition.other-categories.NEW', defaultMessage: 'New', description },
  OPEN_BOX: { id: 'post-flow.condition.other-categories.OPEN_BOX', defaultMessage: 'Open box', description },
  REFURBISHED: {
    id: 'post-flow.condition.other-categories.REFURBISHED',
    defaultMessage: 'Refurbished',
    description,
  },
  USED: { id: 'post-flow.condition.other-categories.USED', defaultMessage: 'Used', description },
  BROKEN: { id: 'post-flow.condition.other-categories.BROKEN', defaultMessage: 'For parts', description },
  OTHER: { id: 'post-flow.condition.other-categories.OTHER', defaultMessage: 'Other', description },
});

const vehicles: Record<ListingCondition, MessageDescriptor> = defineMessages({
  NEW: { id: 'post-flow.condition.cars-and-trucks.NEW', defaultMessage: 'New', description },
  OPEN_BOX: { id: 'post-flow.condition.cars-and-trucks.OPEN_BOX', defaultMessage: 'Nearly new', description },
  REFURBISHED: {
    id: 'post-flow.condition.cars-and-trucks.REFURBISHED',
    defaultMessage: 'Restored',
    description,
  },
  USED: { id: 'post-flow.condition.cars-and-trucks.USED', defaultMessage: 'Used', description },
  BROKEN: { id: 'post-flow.condition.cars-and-trucks.BROKEN', defaultMessage: 'For parts', description },
  OTHER: { id: 'post-flow.condition.cars-and-trucks.OTHER', defaultMessage: 'Other', description },
});

/** Condition in words: vehicles have words of their own. */
export const getTextForCondition = (condition: ListingCondition, categoryId: string | null | undefined) =>
  translate((isCarsAndTrucks(categoryId) ? vehicles : things)[condition]);
