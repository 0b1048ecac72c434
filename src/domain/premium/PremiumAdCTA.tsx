import { Button, type ButtonProps } from '@/kit/core/Button';
import { PremiumCta } from './PremiumCta';

/** Leads from an advertisement for the membership to its page. */
export const PremiumAdCTA = (props: Pick<ButtonProps, 'onClick' | 'testId' | 'ref'>) => (
  <Button size="small" variant="primary" {...props}>
    <PremiumCta />
  </Button>
);
