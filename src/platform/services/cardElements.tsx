import { createContext, type ReactNode, useContext, useState } from 'react';
import type { TextStyle } from 'react-native';
import { connectionTo } from './connectionTo';

export type CardFieldKind = 'cardNumber' | 'cardExpiry' | 'cardCvc';

export interface ProcessorError {
  type: string;
  message: string;
}

export interface CardFieldChange {
  complete: boolean;
  error?: ProcessorError;
  /** The card's brand, such as "visa" or "unknown"; only the number's field tells it. */
  brand?: string;
}

/** A field of the card processor's own: whoever shows it learns nothing of what is typed into it. */
interface MountedField {
  clear(): void;
}

export type MountedFields = Map<CardFieldKind, MountedField>;

export type TokenResult = { token: { id: string } } | { error: ProcessorError };

export interface CardLibrary {
  /** Creates a token from the mounted fields with the number's field, else from data of the named kind. */
  createToken(source: MountedField | 'bank_account' | 'account' | 'pii', data: object): Promise<TokenResult>;
}

export interface CardElementProps {
  kind: CardFieldKind;
  label: string;
  placeholder: string;
  options: { base: TextStyle; placeholderColor: string };
  onChange: (change: CardFieldChange) => void;
  testId?: string;
}

/** Fields that belong together, as those of one card. */
interface CardFields {
  library: CardLibrary;
  elements: MountedFields;
  renderField(props: CardElementProps): ReactNode;
}

/** Style sheets for the fields, which don't see the page's own. */
type Fonts = readonly { cssSrc: string }[];

export type CreateCardFields = (fonts: Fonts) => CardFields;

const load: (apiKey: string) => Promise<CreateCardFields | undefined> = {
  vendor: async (apiKey: string) => (await import('./vendors/stripeCardFields')).loadStripeCardFields(apiKey),
  played: async () => (await import('./played/playedCardFields')).createPlayedCardFields,
  none: async () => undefined,
}[connectionTo('cardFields')];

/** Loads the card processor's fields; nothing without a key, or in builds without a processor. */
export const loadCardLibrary = async (apiKey: string) => {
  const createFields = apiKey ? await load(apiKey) : undefined;
  return createFields && { createFields };
};

const FieldsContext = createContext<Partial<CardFields>>({});

interface CardElementsProps {
  loaded: { createFields: CreateCardFields };
  fonts: Fonts;
  children: ReactNode;
}

export function CardElements({ loaded, fonts, children }: CardElementsProps) {
  const [fields] = useState(() => loaded.createFields(fonts));
  return <FieldsContext value={fields}>{children}</FieldsContext>;
}

export const useCardElements = () => useContext(FieldsContext);

export const CardElement = (props: CardElementProps) => useCardElements().renderField?.(props);
