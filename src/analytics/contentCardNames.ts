import { ownNames, type ValueOf } from './ownNames';

export const BrowseEventNames = ownNames('ContentCardEvent', 'ContentCardDiscarded');

export const ContentCardElementName = ownNames('ContentCard');

/** Why a card of the marketing service isn't shown. */
export const ContentCardDiscardReason = {
  CardHasNoExtraAttributes: 'card_has_no_extra_attributes',
  CardHasNoType: 'card_has_no_type',
  InvalidCardType: 'invalid_card_type',
  MissingDependentAttribute: 'missing_dependent_attribute',
  MissingRequiredAttributes: 'missing_required_attributes',
  NoCardReceived: 'no_card_received',
  UnsupportedAttribute: 'unsupported_attribute',
  UnsupportedAttributeValue: 'unsupported_attribute_value',
  ValidationFunctionFailed: 'validation_function_failed',
} as const;
export type ContentCardDiscardReason = ValueOf<typeof ContentCardDiscardReason>;
