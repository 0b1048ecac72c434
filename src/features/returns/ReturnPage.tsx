import type { ReactNode } from 'react';
import {
  type C2CSelfResolutionScreenName,
  SelfResolutionElementName,
  SelfResolutionUserRoleType,
} from '@/analytics/LDSelfResolutionAnalyticsController';
import { useLogOnce } from '@/analytics/useLogOnce';
import { getLDNavigationCancelButton, getLDNavigationCloseButton } from '@/frame/headerButtons';
import { LDScreen } from '@/frame/LDScreen';
import { LDActivityIndicator } from '@/kit/native/LDActivityIndicator';
import { LDCenter } from '@/kit/native/LDCenter';
import { LDCommonErrorState } from '@/kit/native/LDCommonErrorState';
import { LDNavigationBar } from '@/kit/native/LDNavigationBar';
import type { ReturnView } from '@/navigation/routes/shipping';
import { trackElements } from './trackElements';

interface ReturnPageProps {
  title: string;
  /** Name of the screen for the return's state, for analytics. */
  screenName: keyof typeof C2CSelfResolutionScreenName;
  role: SelfResolutionUserRoleType;
  returnView: ReturnView | null | undefined;
  /** This side has to answer, and may leave without doing so. */
  isPending: boolean;
  error: unknown;
  onRetry: () => unknown;
  baseTestID: string;
  children: ReactNode;
}

/** A return as one of its two sides sees it. */
export function ReturnPage({
  title,
  screenName,
  role,
  returnView,
  isPending,
  error,
  onRetry,
  baseTestID,
  children,
}: ReturnPageProps) {
  const state = returnView?.returnView;
  const track = trackElements(screenName, role);
  useLogOnce(() => track.show(SelfResolutionElementName.Close), state);
  const logClose = () => track.click(SelfResolutionElementName.Close);
  // A seller who cancels hasn't closed the request.
  const logCancel = role === SelfResolutionUserRoleType.Buyer ? logClose : undefined;
  return (
    <LDScreen screenName={state ? screenName : undefined}>
      <LDNavigationBar
        title={title}
        leftItems={isPending ? [] : [getLDNavigationCloseButton(logClose)]}
        rightItems={isPending ? [getLDNavigationCancelButton(screenName, logCancel)] : []}
        baseTestID={baseTestID}
      />
      {returnView && children}
      {!returnView && !error && (
        <LDCenter>
          <LDActivityIndicator size="large" />
        </LDCenter>
      )}
      {Boolean(error) && <LDCommonErrorState error={error} mayBeGone buttonHandler={onRetry} />}
    </LDScreen>
  );
}
