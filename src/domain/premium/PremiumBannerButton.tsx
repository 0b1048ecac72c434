import { useIntl } from 'react-intl';
import { Button } from '@/kit/core/Button';
import { useAuthUserContext } from '../session/AuthUserProvider';
import { premiumBannerMessages as messages } from './premiumBanner.messages';

/** Leads from a banner to the membership. */
export function PremiumBannerButton({ onClick, testId }: { onClick: () => void; testId?: string }) {
  const { formatMessage } = useIntl();
  const { user } = useAuthUserContext();
  const label = user?.account?.isPremiumFreeTrialAvailable ? messages.tryForFree : messages.goPremium;
  return (
    <Button variant="premiumPrimary" size="small" onClick={onClick} testId={testId}>
      {formatMessage(label)}
    </Button>
  );
}
