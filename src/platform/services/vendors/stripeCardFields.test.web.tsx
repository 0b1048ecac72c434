import { loadStripe } from '@stripe/stripe-js/pure';
import { act } from 'react';
import { createRoot } from 'react-dom/client';
import { CardElement, CardElements, type CardLibrary, useCardElements } from '../cardElements';
import { loadStripeCardFields } from './stripeCardFields';

const createToken = jest.fn();

/** A field as Stripe's script makes them: it draws itself, and tells what happens in it. */
const field = {
  on: jest.fn(),
  mount: jest.fn((place: HTMLElement) => {
    place.textContent = 'a page of Stripe';
  }),
  clear: jest.fn(),
  destroy: jest.fn(),
};

jest.mock('@stripe/stripe-js/pure', () => ({ loadStripe: jest.fn() }));

beforeEach(() => {
  const stripe = { createToken, elements: () => ({ create: () => field }) };
  jest.mocked(loadStripe).mockResolvedValue(stripe as never);
});

const onChange = jest.fn();
let library: CardLibrary | undefined;

function Form() {
  const fields = useCardElements();
  library = fields.library;
  return (
    <CardElement
      kind="cardNumber"
      label="Card number"
      placeholder="####"
      options={{ base: { color: 'black', fontSize: 16 }, placeholderColor: 'grey' }}
      onChange={onChange}
    />
  );
}

async function open() {
  const createFields = await loadStripeCardFields('key');
  if (!createFields) throw new Error('Stripe did not load');
  const root = createRoot(document.body.appendChild(document.createElement('div')));
  await act(async () =>
    root.render(
      <CardElements loaded={{ createFields }} fonts={[]}>
        <Form />
      </CardElements>,
    ),
  );
  return root;
}

test('shows Stripe’s own field, and tells what it says of itself', async () => {
  const root = await open();
  expect(document.querySelector('[aria-label="Card number"]')?.textContent).toBe('a page of Stripe');
  const [event, tell] = field.on.mock.lastCall ?? [];
  expect(event).toBe('change');
  tell({ complete: true, brand: 'visa', elementType: 'cardNumber' });
  expect(onChange).toHaveBeenLastCalledWith({ complete: true, brand: 'visa' });
  await act(async () => root.unmount());
  expect(field.destroy).toHaveBeenCalled();
});

test.each([
  ['a token', { token: { id: 'tok_1', card: {} } }, { token: { id: 'tok_1' } }],
  [
    'a refusal',
    { error: { type: 'card_error', message: 'Declined.', code: 'card_declined' } },
    { error: { type: 'card_error', message: 'Declined.' } },
  ],
  ['nothing', {}, { error: { type: 'api_error', message: '' } }],
])('answers with %s', async (_name, answer, result) => {
  await open();
  createToken.mockResolvedValue(answer);
  expect(await library?.createToken(field, { name: 'Ann' })).toEqual(result);
  expect(createToken).toHaveBeenLastCalledWith(field, { name: 'Ann' });
});

test('answers nothing where Stripe’s script can’t be had', async () => {
  jest.mocked(loadStripe).mockResolvedValue(null);
  expect(await loadStripeCardFields('key')).toBeUndefined();
});
