import type { ServicePostSecurityFlag } from '@/graphql/generated/schema';
import type { RequestContext } from '../../context';
import type { Setting } from '../../dev/setting';
import { refusal } from '../../errors';
import type { Answered } from '../../graphql/resolvers';
import { identityStatusOf } from '../identity/identityChecks';
import { SERVICE_DAYS } from './servicePost';

export const serviceCheck: Setting = {
  id: 'service-check',
  label: 'Who posts a service must first',
  options: ['Verify their identity', 'Do something that only newer apps know'],
};

const REGULAR_PRICE = 25;

/** What stands between the caller and posting. */
function securityFlagOf({ world, requireUser }: RequestContext): ServicePostSecurityFlag | null {
  const status = identityStatusOf(requireUser(), world);
  if (status === 'CERTALO_VERIFIED') return null;
  if (world.setting(serviceCheck) !== serviceCheck.options[0]) return 'VIDEO_CALL_REQUIRED';
  return status === 'CERTALO_PENDING' ? 'CERTALO_PENDING' : 'CERTALO_REQUIRED';
}

export function requireCleared(context: RequestContext) {
  if (!securityFlagOf(context)) return;
  throw refusal({
    code: 'NOT_VERIFIED',
    title: 'Verification required',
    message: 'Please verify your identity before you post a service.',
  });
}

/** Posting is free as long as services are new. */
export function describeReview(context: RequestContext): Answered<'ServicePostPurchaseReview'> {
  const nothing = { value: 0, currency: 'USD' };
  const expirationDate = new Date(context.world.clock.fromNow({ days: SERVICE_DAYS })).toLocaleDateString(
    'en-US',
    { dateStyle: 'medium' },
  );
  return {
    securityFlag: securityFlagOf(context),
    displayOrderDetails: {
      isFreePost: true,
      details: [
        {
          label: `${SERVICE_DAYS}-day service listing`,
          displayValue: 'Free',
          strikeThroughValue: `$${REGULAR_PRICE}.00`,
          value: 0,
        },
      ],
    },
    evaluatePurchase: { expirationDate, hasInfoToDisplay: true, purchaseOptions: [] },
    purchaseConfirmation: {
      postDuration: `${SERVICE_DAYS} days`,
      expirationDate,
      paymentBreakdown: { subtotal: nothing, salesTax: nothing, total: nothing },
    },
    valueProps: [
      'Customers within 30 miles find you',
      'They write to you in the app, at no extra cost',
      'Your reviews stand beside your offer',
    ],
  };
}
