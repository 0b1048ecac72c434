import { useFormikContext } from 'formik';
import type { ReactNode } from 'react';
import { useIntl } from 'react-intl';
import { getEventValue } from '@/kit/core/form/fieldEvent';
import { TextField } from '@/kit/core/form/TextField';
import { Text } from '@/kit/core/Text';
import { addWebsitePrefix, HTTPS } from '@/navigation/url/addWebsitePrefix';
import { LocalEventPostKeys as Keys, type LocalEventPostFormValues, PriceType } from '../form/eventPost';
import { useLocalEventPostFlow } from '../LocalEventPostFlowContext';
import { overviewMessages as messages, optionalTicketUrl } from './overview.messages';

const small = (parts: ReactNode) => (
  <Text key="optional" variant="tertiaryBody2">
    {parts}
  </Text>
);

export function LocalEventTicketUrlField() {
  const { formatMessage } = useIntl();
  const { values, setFieldValue } = useFormikContext<LocalEventPostFormValues>();
  const { assignRef } = useLocalEventPostFlow();
  const isRequired = values.priceType === PriceType.Paid;
  return (
    <TextField
      ref={assignRef(Keys.TicketLink)}
      name={Keys.TicketLink}
      label={
        isRequired
          ? formatMessage(messages.ticketUrl)
          : (formatMessage(optionalTicketUrl, { Opt: small }) ?? '')
      }
      aria-label={formatMessage(messages.ticketUrl)}
      helpText={formatMessage(messages.ticketUrlHelpText)}
      InputProps={{
        placeholder: HTTPS,
        inputMode: 'url',
        autoCapitalize: 'none',
        autoCorrect: false,
        autoComplete: 'off',
        onBlur: (event) => void setFieldValue(Keys.TicketLink, addWebsitePrefix(getEventValue(event))),
      }}
    />
  );
}
