/** The buyer has left contact details. */
export const LEAD_INFO = 'buyer_with_contact_information';
/** The buyer is ready to buy. */
export const HIGH_INTENT_BUYER = 'high_intent_buyer';

type VisualTags = readonly { tag?: string | null }[] | null | undefined;

export const checkIfContainsVisualTag = (visualTags: VisualTags, tag: string): boolean =>
  visualTags?.some((one) => one.tag === tag) ?? false;
