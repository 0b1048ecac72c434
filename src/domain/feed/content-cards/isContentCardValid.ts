import { ContentCardDiscardReason as Reason } from '@/analytics/contentCardNames';
import { type MarketingCard, marketing } from '@/platform/services/marketing';
import type { ContentCard } from '@/state/slices/browse';

type Flaw = [reason: Reason, value?: string];

export type DiscardReport = (reason: Reason, card?: MarketingCard, value?: string) => void;

const oneOf =
  (...values: string[]) =>
  (value: string) =>
    values.includes(value.toLowerCase());

const isCount = (value: string) => Number.isInteger(Number(value)) && Number(value) > 0;

const required = ['placement', 'variant'];

const supported = new Map([
  ['placement', oneOf('homefeed', 'notificationinbox')],
  ['variant', oneOf('generic', 'alertrow')],
  ['rank', isCount],
  ['weight', isCount],
]);

/** The extras of a card say what it is to do here, whatever the case in which its author wrote the keys. */
export const readExtras = ({ extras = {} }: MarketingCard) =>
  new Map(Object.entries(extras).map(([key, value]) => [key.toLowerCase(), value]));

/** Whether the app can show a card. Reports why it can't, except of those that are not to be seen. */
export function isContentCardValid(
  card: MarketingCard | undefined,
  discard: DiscardReport,
): card is ContentCard {
  if (card?.isControl) {
    marketing.logContentCardImpression(card.id);
    return false;
  }
  const flaw = findFlaw(card);
  if (flaw) discard(flaw[0], card, flaw[1]);
  return !flaw;
}

function findFlaw(card: MarketingCard | undefined): Flaw | undefined {
  try {
    return card ? findFlawOf(card) : [Reason.NoCardReceived];
  } catch (error) {
    return [Reason.ValidationFunctionFailed, String(error)];
  }
}

function findFlawOf(card: MarketingCard): Flaw | undefined {
  const written = Object.entries(card.extras ?? {});
  if (!card.type) return [Reason.CardHasNoType];
  if (!written.length) return [Reason.CardHasNoExtraAttributes];
  if (card.type !== 'Captioned') return [Reason.InvalidCardType, card.type];

  const extras = readExtras(card);
  const missing = required.filter((key) => !extras.get(key));
  if (missing.length) return [Reason.MissingRequiredAttributes, missing.join(',')];
  if (extras.has('weight') && !extras.has('rank')) {
    return [Reason.MissingDependentAttribute, 'weight requires rank'];
  }
  for (const [key, value] of written) {
    const accepts = supported.get(key.toLowerCase());
    if (!accepts) return [Reason.UnsupportedAttribute, key];
    if (!accepts(value)) return [Reason.UnsupportedAttributeValue, `${key}: ${value}`];
  }
}
