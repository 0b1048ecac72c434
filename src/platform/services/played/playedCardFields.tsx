import { useEffect, useRef, useState } from 'react';
import { TextInput } from 'react-native';
import { randomUUID } from '../../device/random';
import type { CardElementProps, CardFieldChange, CardFieldKind, CreateCardFields } from '../cardElements';
import { digitsOf, isCardNumber, networkOf, playedCardProcessor } from './playedCardProcessor';

interface PlayedField {
  clear(): void;
  read(): string;
}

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

type PlayedFields = Map<CardFieldKind, PlayedField>;

function PlayedCardField({ fields, kind, onChange, ...props }: CardElementProps & { fields: PlayedFields }) {
  const { label, placeholder, options, testId } = props;
  const [digits, setDigits] = useState('');
  const typed = useRef('');

  useEffect(() => {
    typed.current = digits;
  }, [digits]);
  useEffect(() => {
    fields.set(kind, { clear: () => setDigits(''), read: () => typed.current });
    return () => {
      fields.delete(kind);
    };
  }, [fields, kind]);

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

/** Stand in for the fields that Stripe's script draws on websites. */
export const createPlayedCardFields: CreateCardFields = () => {
  const fields: PlayedFields = new Map();
  const read = (kind: CardFieldKind) => fields.get(kind)?.read() ?? '';
  return {
    elements: fields,
    renderField: (props) => <PlayedCardField {...props} fields={fields} />,
    library: {
      createToken: async (source, data) => {
        if (typeof source === 'string') return { token: { id: `tok_${source}_${randomUUID()}` } };
        const { name = '', address_zip = '' } = data as { name?: string; address_zip?: string };
        const expiry = read('cardExpiry');
        const id = await playedCardProcessor.tokenizeCard({
          name,
          number: read('cardNumber'),
          expMonth: Number(expiry.slice(0, 2)),
          expYear: 2000 + Number(expiry.slice(2)),
          cvc: read('cardCvc'),
          addressZip: address_zip,
        });
        return { token: { id } };
      },
    },
  };
};
