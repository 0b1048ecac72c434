import { useIntl } from 'react-intl';
import {
  type B2CSelfResolutionScreenName,
  SelfResolutionElementName,
  SelfResolutionUserRoleType,
} from '@/analytics/LDSelfResolutionAnalyticsController';
import { commonActions } from '@/kit/core/dialog/commonActions.messages';
import { LDButton } from '@/kit/native/LDButton';
import { dismiss } from '../dismiss';
import { trackElements } from '../trackElements';

export function GotItButton({ screenName }: { screenName: keyof typeof B2CSelfResolutionScreenName }) {
  const { formatMessage } = useIntl();
  const leave = () => {
    trackElements(screenName, SelfResolutionUserRoleType.Buyer).click(SelfResolutionElementName.GotIt);
    dismiss();
  };
  return <LDButton title={formatMessage(commonActions.gotIt)} onClick={leave} />;
}
