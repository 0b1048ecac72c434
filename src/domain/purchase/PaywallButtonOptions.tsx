import { useIntl } from 'react-intl';
import { Box } from '@/kit/core/Box';
import { Link } from '@/kit/core/Link';
import type { Cx } from '@/kit/core/theme/cx';
import { paywallMessages as messages } from './paywall.messages';

interface PaywallButtonOptionsProps {
  seeMoreOnClick: () => void;
  hideSeeMoreOptions?: boolean;
  cx?: Cx;
  testId?: string;
}

/** "More options" button: leads from the first options to all of them. */
export function PaywallButtonOptions({
  seeMoreOnClick,
  hideSeeMoreOptions = false,
  cx,
  testId,
}: PaywallButtonOptionsProps) {
  const { formatMessage } = useIntl();
  return (
    <Box cx={[{ alignItems: 'flex-end' }, cx]} testId={testId}>
      {!hideSeeMoreOptions && (
        <Link onClick={seeMoreOnClick} testId={testId && `${testId}SeeMoreOptions`}>
          {formatMessage(messages.seeMore)}
        </Link>
      )}
    </Box>
  );
}
