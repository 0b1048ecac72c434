import { Formik } from 'formik';
import { type ReactNode, useState } from 'react';
import { useIntl } from 'react-intl';
import { object, string } from 'yup';
import { Box } from '@/kit/core/Box';
import { ErrorText } from '@/kit/core/form/ErrorText';
import { Form } from '@/kit/core/form/Form';
import { FormField } from '@/kit/core/form/FormField';
import { postCodeMask } from '@/kit/core/form/masks';
import { SubmitButton } from '@/kit/core/form/SubmitButton';
import { TextField } from '@/kit/core/form/TextField';
import { Link } from '@/kit/core/Link';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import type { CardFieldKind } from '@/platform/services/cardElements';
import { descriptionMessage, addPaymentMethodMessages as messages } from './addPaymentMethod.messages';
import { PaymentInfoDisclaimer } from './PaymentInfoDisclaimer';
import { PoweredByStripeDisclaimer } from './PoweredByStripeDisclaimer';
import { StripeInput } from './StripeInput';
import { useStripe } from './StripeProvider';

/** A card that was added: its token, and nothing that is printed on it but the name. */
export interface AddedCard {
  token: string;
  nameOnCard: string;
  zip: string;
}

export interface AddPaymentMethodFormProps {
  /** Description in place of the usual one. */
  description?: ReactNode;
  onLearnMore: () => void;
  onSubmit: (card: AddedCard) => Promise<unknown>;
}

/** State of each card field: complete, or wrong with an error. */
type FieldStates = Partial<Record<CardFieldKind, 'complete' | { error: string }>>;

const initialValues = { nameOnCard: '', zip: '' };
const ZIP_LENGTH = 5;

/** Asks for a card. Stands below a `StripeProvider`, whose fields take the number. */
export function AddPaymentMethodForm({ description, onLearnMore, onSubmit }: AddPaymentMethodFormProps) {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const { createCreditCardToken } = useStripe();
  const [fields, setFields] = useState<FieldStates>({});
  const [failure, setFailure] = useState<string>();
  const required = formatMessage(messages.required);
  const schema = object({
    nameOnCard: string().required(required),
    zip: string().required(required).length(ZIP_LENGTH, required),
  });

  const cardField = (type: CardFieldKind, isChecked: boolean, tooltip?: string) => {
    const state = fields[type];
    const set = (next: typeof state) => setFields((current) => ({ ...current, [type]: next }));
    const error = state === 'complete' ? undefined : (state?.error ?? (isChecked && required));
    return (
      <FormField label={formatMessage(messages[type])} tooltip={tooltip} error={error}>
        <StripeInput
          type={type}
          aria-label={formatMessage(messages[type])}
          onComplete={(complete) => set(complete ? 'complete' : undefined)}
          onError={({ message }) => set({ error: message })}
        />
      </FormField>
    );
  };

  async function submit({ nameOnCard, zip }: typeof initialValues) {
    setFailure(undefined);
    const kinds = ['cardNumber', 'cardExpiry', 'cardCvc'] as const;
    if (kinds.some((kind) => fields[kind] !== 'complete')) return;
    const result = await createCreditCardToken({ name: nameOnCard, addressZip: zip });
    if ('error' in result) setFailure(result.error.message);
    else await onSubmit({ token: result.token.id, nameOnCard, zip });
  }

  return (
    <Formik initialValues={initialValues} validationSchema={schema} onSubmit={submit}>
      {({ submitCount }) => (
        <Form cx={styles.form}>
          <Text>
            {description ??
              formatMessage(descriptionMessage, {
                link: (text) => (
                  <Link variant="inherit" onClick={onLearnMore}>
                    {text}
                  </Link>
                ),
              })}
          </Text>
          <TextField name="nameOnCard" label={formatMessage(messages.nameOnCard)} />
          {cardField('cardNumber', submitCount > 0)}
          <Box cx={styles.row}>
            <Box cx={styles.half}>{cardField('cardExpiry', submitCount > 0)}</Box>
            <Box cx={styles.half}>
              {cardField('cardCvc', submitCount > 0, formatMessage(messages.cvcTooltip))}
            </Box>
          </Box>
          <TextField
            name="zip"
            label={formatMessage(messages.zip)}
            InputProps={{ mask: postCodeMask, keyboardType: 'number-pad' }}
          />
          <ErrorText>{failure}</ErrorText>
          <PaymentInfoDisclaimer />
          <PoweredByStripeDisclaimer />
          <SubmitButton>{formatMessage(messages.save)}</SubmitButton>
        </Form>
      )}
    </Formik>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  form: { alignSelf: 'center', width: '100%', gap: spacing(2) },
  row: { flexDirection: 'row', gap: spacing(2) },
  half: { flex: 1, minWidth: 0 },
}));
