import { Wordmark } from './art';
import { createSvgIcon } from './createSvgIcon';

export const PoweredByStripe = createSvgIcon(
  <Wordmark name="Powered by Stripe" fontSize={12} />,
  'PoweredByStripe',
  '0 0 100 22',
);
