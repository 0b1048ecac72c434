/*
 * Checks what the purchase hook sends, with both outgoing services replaced by mocks. Each case
 * renders the hook under a context value, calls one tracker and inspects the recorded calls. The
 * cases cover which purchases reach the attribution service and how the context fills a
 * confirmation event.
 */
import { renderHook } from '@testing-library/react-native';
import { logAppsflyerEvent } from '../appsflyer';
import { logEvent } from '../logEvent';
import { type PaidPosting, PaidPostingContext } from './PaidPostingContext';
import { usePurchasePostAnalytics } from './usePurchasePostAnalytics';

jest.mock('../logEvent', () => ({ logEvent: jest.fn() }));
jest.mock('../appsflyer', () => ({ logAppsflyerEvent: jest.fn() }));

/**
 * Renders on a screen of its own, so the expected screen name is the given text and no posting
 * step has to be resolved.
 */
const posting = (posted: PaidPosting) =>
  renderHook(() => usePurchasePostAnalytics({ screenName: 'PayPerPost' }), {
    wrapper: ({ children }) => <PaidPostingContext value={posted}>{children}</PaidPostingContext>,
  }).result.current;

const option = (type: string, priceToDisplay?: string) => ({
  categoryId: '5.12',
  postSessionId: 's1',
  selectedPurchaseOption: { priceToDisplay, productInfo: { type, paymentDataAndroid: { sku: 'one.post' } } },
});

beforeEach(jest.clearAllMocks);

// The first row shows the price losing its currency sign and thousands separator. The last two
// send nothing, one for want of a price and the other because its type has no purchase event.
test.each([
  ['LISTING_FEE_SINGLE', '$1,204.99', [['listing_ppp_purchase', '1204.99']]],
  ['LISTING_SUBSCRIPTION', '$4.99', [['listing_subscription_purchase', '4.99']]],
  ['LISTING_FEE_SINGLE', undefined, []],
  ['OTHER', '$4.99', []],
])('a bought "%s" for %s tells the attribution service %j', (type, price, sent) => {
  posting(option(type, price)).trackPurchaseComplete();
  expect(jest.mocked(logAppsflyerEvent).mock.calls).toEqual(
    sent.map(([name, revenue]) => [name, { af_content_id: '5.12', af_revenue: revenue, af_currency: 'USD' }]),
  );
});

test('what is confirmed is known by its package, and nothing is known without a draft', () => {
  posting(option('LISTING_FEE_SINGLE')).trackConfirmAndPostClicked();
  const confirmed = {
    screen_name: 'PayPerPost',
    is_paywall: true,
    action_type: 'Click',
    element_name: 'ConfirmAndPost',
  };
  expect(logEvent).toHaveBeenLastCalledWith('postflow_ppp_event', {
    ...confirmed,
    category_id: '5.12',
    flow_session_id: 's1',
    ppp_purchase_type: 'LISTING_FEE_SINGLE',
    ppp_options: 'one.post',
  });
  posting({}).trackConfirmAndPostClicked();
  // This matcher treats a property that is undefined like one that is absent, so the unset
  // category, session and package fields need not be listed.
  expect(logEvent).toHaveBeenLastCalledWith('postflow_ppp_event', confirmed);
});
