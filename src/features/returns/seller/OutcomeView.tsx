import type { ReactNode } from 'react';
import { useIntl } from 'react-intl';
import {
  SelfResolutionElementName,
  SelfResolutionUserRoleType,
} from '@/analytics/LDSelfResolutionAnalyticsController';
import { useLogOnce } from '@/analytics/useLogOnce';
import { commonActions } from '@/kit/core/dialog/commonActions.messages';
import { LDButton } from '@/kit/native/LDButton';
import { LDText } from '@/kit/native/LDText';
import type { ReturnView } from '@/navigation/routes/shipping';
import { dismiss } from '../dismiss';
import { PageBody } from '../PageBody';
import { trackElements } from '../trackElements';
import { screenNameFromReturnView } from './sellerScreens';

interface OutcomeViewProps {
  data: ReturnView;
  headline: string;
  /** Text about what can still follow. */
  text?: string;
  children: ReactNode;
}

/** How a return ended for its seller. There is nothing to do but to read it. */
export function OutcomeView({ data, headline, text, children }: OutcomeViewProps) {
  const { formatMessage } = useIntl();
  const track = trackElements(screenNameFromReturnView(data.returnView), SelfResolutionUserRoleType.Seller);
  useLogOnce(() => track.show(SelfResolutionElementName.GotIt));
  const leave = () => {
    track.click(SelfResolutionElementName.GotIt);
    dismiss();
  };
  return (
    <PageBody footer={<LDButton title={formatMessage(commonActions.gotIt)} onClick={leave} />}>
      <LDText textType="headline3">{headline}</LDText>
      {text && <LDText>{text}</LDText>}
      {children}
    </PageBody>
  );
}
