import { useIntl } from 'react-intl';
import { array, mixed, object, string } from 'yup';
import { formatMoneyWithRaw } from '@/config/format/money';
import { addWebsitePrefix } from '@/navigation/url/addWebsitePrefix';
import { type EventAddress, isCompleteAddress, PriceType } from './eventPost';
import { findDateProblem } from './findDateProblem';
import { postLocalEventValidationMessages as messages } from './validation.messages';

export const MAX_CATEGORY_SELECTIONS = 3;

/** The rules of the form for an event. The first one that a field breaks gives its message. */
export function useLocalEventPostFlowValidationSchema() {
  const { formatMessage } = useIntl();
  const titleOrDescription = string().trim().required(formatMessage(messages.titleDescriptionRequired));
  const dateOrTime = string().required(formatMessage(messages.dateTimeRequired));
  const price = string()
    .required(formatMessage(messages.priceRequired))
    .test('amount', formatMessage(messages.priceValid), (text) =>
      Boolean(formatMoneyWithRaw(text)?.rawMoney),
    );
  const ticketLink = string().transform(addWebsitePrefix).url(formatMessage(messages.invalidTicketUrl));

  return object({
    title: titleOrDescription,
    description: titleOrDescription,
    startDate: dateOrTime,
    endDate: dateOrTime,
    eventStartTime: dateOrTime,
    eventEndTime: dateOrTime.test('end', (_, { parent, createError }) => {
      const problem = findDateProblem(parent);
      return !problem || createError({ message: formatMessage(problem) });
    }),
    // The address has one rule as a whole: its row shows one message.
    location: mixed<EventAddress>().test(
      'complete',
      formatMessage(messages.locationRequired),
      isCompleteAddress,
    ),
    categoryIds: array()
      .min(1, formatMessage(messages.minEventTypeSelection))
      .max(MAX_CATEGORY_SELECTIONS, formatMessage(messages.maxEventTypeSelection)),
    price: string().when('priceType', ([priceType], schema) =>
      priceType === PriceType.Paid ? price : schema,
    ),
    ticketLink: ticketLink.when('priceType', ([priceType], schema) =>
      priceType === PriceType.Paid
        ? schema.required(formatMessage(messages.ticketUrlRequiredWhenPaid))
        : schema,
    ),
    audiences: string().required(formatMessage(messages.audiences)),
  });
}
