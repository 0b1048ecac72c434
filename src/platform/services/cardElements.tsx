import { createContext, type ReactNode, useContext, useEffect, useRef, useState } from 'react';
import { TextInput, type TextStyle } from 'react-native';
import { randomUUID } from '../random';
import { digitsOf, isCardNumber, networkOf, playedCardProcessor } from './played/playedCardProcessor';

export type CardFieldKind = 'cardNumber' | 'cardExpiry' | 'cardCvc';

export interface ProcessorError {
  type: string;
  message: string;
}

export interface CardFieldChange {
  complete: boolean;
  error?: ProcessorError;
  /** Of the number only: "visa", "unknown". */
  brand?: string;
}

/** A field of the card processor's own: whoever shows it learns nothing of what is typed into it. */
interface MountedField {
  clear(): void;
  read(): string;
}

type Elements = Map<CardFieldKind, MountedField>;

export type TokenResult = { token: { id: string } } | { error: ProcessorError };

export interface CardLibrary {
  /** From the mounted fields with the number's field, else from data of the named kind. */
  createToken(source: MountedField | 'bank_account' | 'account' | 'pii', data: object): Promise<TokenResult>;
}

const ElementsContext = createContext<{ library?: CardLibrary; elements?: Elements }>({});

const createLibrary = (elements: Elements): CardLibrary => ({
  createToken: async (source, data) => {
    if (typeof source === 'string') return { token: { id: `tok_${source}_${randomUUID()}` } };
    const [expiry = '', cvc = ''] = (['cardExpiry', 'cardCvc'] as const).map((kind) =>
      elements.get(kind)?.read(),
    );
    const { name = '', address_zip = '' } = data as { name?: string; address_zip?: string };
    const id = await playedCardProcessor.tokenizeCard({
      name,
      number: source.read(),
      expMonth: Number(expiry.slice(0, 2)),
      expYear: 2000 + Number(expiry.slice(2)),
      cvc,
      addressZip: address_zip,
    });
    return { token: { id } };
  },
});

/** Stands in for the script of Stripe's website, which this build doesn't fetch. Answers nothing without a key. */
export const loadCardLibrary = async (apiKey: string) => (apiKey ? { createLibrary } : undefined);

interface CardElementsProps {
  loaded: { createLibrary: typeof createLibrary };
  /** Style sheets for the fields, which don't see the page's own. */
  fonts: readonly { cssSrc: string }[];
  children: ReactNode;
}

export function CardElements({ loaded, children }: CardElementsProps) {
  const [elements] = useState((): Elements => new Map());
  const [library] = useState(() => loaded.createLibrary(elements));
  return <ElementsContext value={{ library, elements }}>{children}</ElementsContext>;
}

export const useCardElements = () => useContext(ElementsContext);

const brands: Record<string, string> = { american_express: 'amex' };
const longest: Record<CardFieldKind, number> = { cardNumber: 16, cardExpiry: 4, cardCvc: 4 };
const invalid = (message: string): CardFieldChange => ({
  complete: false,
  error: { type: 'validation_error', message },
});

const checks: Record<CardFieldKind, (digits: string) => CardFieldChange> = {
  cardNumber: (digits) => {
    const network = networkOf(digits);
    const brand = brands[network] ?? network;
    const isWhole = digits.length >= (brand === 'amex' ? 15 : 16);
    if (isWhole && !isCardNumber(digits)) return invalid('Your card number is invalid.');
    return { complete: isWhole, brand };
  },
  cardExpiry: (digits) => {
    const [month, year] = [Number(digits.slice(0, 2)), 2000 + Number(digits.slice(2))];
    if (digits.length < 4) return { complete: false };
    if (month < 1 || month > 12) return invalid('Your card’s expiration date is invalid.');
    const isPast = new Date(year, month) <= new Date();
    return isPast ? invalid('Your card’s expiration date is in the past.') : { complete: true };
  },
  cardCvc: (digits) => ({ complete: digits.length >= 3 }),
};

const show: Record<CardFieldKind, (digits: string) => string> = {
  cardNumber: (digits) => digits.replace(/(.{4})(?=.)/g, '$1 '),
  cardExpiry: (digits) => digits.replace(/(..)(?=.)/, '$1/'),
  cardCvc: (digits) => digits,
};

interface CardElementProps {
  kind: CardFieldKind;
  label: string;
  placeholder: string;
  options: { base: TextStyle; placeholderColor: string };
  onChange: (change: CardFieldChange) => void;
  testId?: string;
}

export function CardElement({ kind, label, placeholder, options, onChange, testId }: CardElementProps) {
  const { elements } = useCardElements();
  const [digits, setDigits] = useState('');
  const typed = useRef('');

  useEffect(() => {
    typed.current = digits;
  }, [digits]);
  useEffect(() => {
    elements?.set(kind, { clear: () => setDigits(''), read: () => typed.current });
    return () => {
      elements?.delete(kind);
    };
  }, [elements, kind]);

  return (
    <TextInput
      aria-label={label}
      value={show[kind](digits)}
      placeholder={placeholder}
      placeholderTextColor={options.placeholderColor}
      keyboardType="number-pad"
      onChangeText={(text) => {
        const next = digitsOf(text).slice(0, longest[kind]);
        setDigits(next);
        onChange(checks[kind](next));
      }}
      style={options.base}
      testID={testId}
    />
  );
}
