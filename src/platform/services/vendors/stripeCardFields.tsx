import type { Stripe, StripeElementStyle, StripeError } from '@stripe/stripe-js';
import { loadStripe } from '@stripe/stripe-js/pure';
import { useEffect, useEffectEvent, useRef } from 'react';
import { View, type ViewInstance } from 'react-native';
import type {
  CardElementProps,
  CardFieldChange,
  CardLibrary,
  CreateCardFields,
  MountedFields,
} from '../cardElements';

/** Stripe's fields know some of CSS, and no styles of ours. */
const toStripeStyle = ({ base, placeholderColor }: CardElementProps['options']): StripeElementStyle => ({
  base: {
    color: String(base.color),
    fontFamily: base.fontFamily,
    fontSize: `${base.fontSize}px`,
    '::placeholder': { color: placeholderColor },
  },
});

interface StripeCardFieldProps extends CardElementProps {
  group: ReturnType<Stripe['elements']>;
  fields: MountedFields;
}

function StripeCardField({ group, fields, kind, label, testId, ...props }: StripeCardFieldProps) {
  const frame = useRef<ViewInstance>(null);
  const create = useEffectEvent(() => {
    const settings = { placeholder: props.placeholder, style: toStripeStyle(props.options) };
    // Stripe's types differ for each kind of field; what is used here is the same.
    return group.create(kind as 'cardNumber', settings);
  });
  const tell = useEffectEvent((change: CardFieldChange) => props.onChange(change));

  useEffect(() => {
    const field = create();
    field.on('change', ({ complete, error, brand }) => tell({ complete, error, brand }));
    // In a browser a view is an element of the page.
    field.mount(frame.current as unknown as HTMLElement);
    fields.set(kind, field);
    return () => {
      fields.delete(kind);
      field.destroy();
    };
  }, [fields, kind]);

  return <View ref={frame} aria-label={label} style={{ flex: 1 }} testID={testId} />;
}

/** Stripe's types tell every kind of token source apart; here one signature takes them all. */
interface TokenMaker {
  createToken(
    ...source: Parameters<CardLibrary['createToken']>
  ): Promise<{ token?: { id: string }; error?: StripeError }>;
}

const createLibrary = (stripe: TokenMaker): CardLibrary => ({
  createToken: async (source, data) => {
    const { token, error } = await stripe.createToken(source, data);
    if (token) return { token: { id: token.id } };
    return { error: { type: error?.type ?? 'api_error', message: error?.message ?? '' } };
  },
});

/** Fetches the script of Stripe's website. Its fields are pages of Stripe's own, which nobody else can read. */
export async function loadStripeCardFields(apiKey: string): Promise<CreateCardFields | undefined> {
  const stripe = await loadStripe(apiKey);
  if (!stripe) return undefined;
  const library = createLibrary(stripe as TokenMaker);
  return (fonts) => {
    const elements: MountedFields = new Map();
    const group = stripe.elements({ fonts: [...fonts] });
    return {
      library,
      elements,
      renderField: (props) => <StripeCardField {...props} group={group} fields={elements} />,
    };
  };
}
