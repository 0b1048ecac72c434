import { renderHook } from '@testing-library/react-native';
import { addDays } from 'date-fns';
import type { PropsWithChildren } from 'react';
import { IntlProvider } from 'react-intl';
import type { ValidationError } from 'yup';
import { type LocalEventPostFormValues, newEventPost } from './eventPost';
import { transformLocalEventPost } from './transformLocalEventPost';
import { useLocalEventPostFlowValidationSchema } from './useLocalEventPostFlowValidationSchema';

const wrapper = ({ children }: PropsWithChildren) => <IntlProvider locale="en">{children}</IntlProvider>;

const inDays = (days: number) => addDays(new Date(2030, 5, 6, 12), days).toISOString();

const whole: LocalEventPostFormValues = {
  ...newEventPost,
  title: 'Fair',
  description: 'Come',
  startDate: inDays(2),
  endDate: inDays(2),
  eventStartTime: '18:00',
  eventEndTime: '20:00',
  location: {
    streetAddress1: '12 Main St',
    city: 'Springfield',
    state: 'IL',
    zipcode: '62704',
    latitude: '39.8',
    longitude: '-89.6',
  },
  categoryIds: ['music'],
  audiences: 'all',
};

beforeEach(() => jest.useFakeTimers({ now: new Date(2030, 5, 6, 12) }));
afterEach(() => jest.useRealTimers());

const paid = { priceType: 'paid', price: '$5', ticketLink: 'fair.test' } as const;

test.each<[string | undefined, Partial<LocalEventPostFormValues>]>([
  [undefined, {}],
  [undefined, paid],
  ['Please add a title and description to your event', { title: '  ' }],
  ['End time must be after start time', { eventEndTime: '18:00' }],
  [undefined, { eventEndTime: '02:00', endDate: inDays(3) }],
  [
    'End time must be after current time',
    { startDate: inDays(0), endDate: inDays(0), eventStartTime: '09:00', eventEndTime: '11:30' },
  ],
  ['End time must be after current time', { startDate: inDays(-9), endDate: inDays(-8) }],
  ['Please add a location for your event', { location: { ...whole.location, latitude: '' } }],
  ['Please select at least 1 event type', { categoryIds: [] }],
  ['Select up to three types', { categoryIds: ['a', 'b', 'c', 'd'] }],
  ['Ticket URL required when event is paid', { ...paid, ticketLink: 'https://' }],
  ['Please enter a valid URL', { ticketLink: 'two words' }],
  ['Please enter a price', { ...paid, price: '' }],
  ['Please enter a valid price', { ...paid, price: '$0.00' }],
])('says "%s" of %j', async (message, changes) => {
  const { result } = renderHook(useLocalEventPostFlowValidationSchema, { wrapper });
  const problems = await result.current.validate({ ...whole, ...changes }, { abortEarly: false }).then(
    () => [],
    ({ errors }: ValidationError) => errors,
  );
  // The first message of a field is the one that is shown.
  expect(problems[0]).toBe(message);
});

test('sends a day as it stands on the phone’s calendar, and the amount alone', () => {
  const late = new Date(2030, 5, 6, 23, 59, 59).toISOString();
  const input = transformLocalEventPost({ ...whole, ...paid, price: '$1,250.50', endDate: late }, {});
  expect(input).toMatchObject({
    endDate: '2030-06-06T12:00:00.000Z',
    minPrice: '1250.5',
    maxPrice: '1250.5',
    ticketLink: 'https://fair.test',
  });
  expect(transformLocalEventPost({ ...whole, price: '$5' }, {}).minPrice).toBe('0');
});
