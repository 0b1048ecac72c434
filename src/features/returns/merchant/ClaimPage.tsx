import type { ReactNode } from 'react';
import {
  type B2CSelfResolutionScreenName,
  SelfResolutionElementName,
  SelfResolutionUserRoleType,
} from '@/analytics/LDSelfResolutionAnalyticsController';
import { getLDNavigationCloseButton } from '@/frame/headerButtons';
import { LDScreen } from '@/frame/LDScreen';
import { LDNavigationBar } from '@/kit/native/LDNavigationBar';
import type { ClaimedOrder } from '@/navigation/routes/shipping';
import { dismiss } from '../dismiss';
import { ListingHeader } from '../ListingHeader';
import { PageBody } from '../PageBody';
import { trackElements } from '../trackElements';

interface ClaimPageProps {
  title: string;
  screenName: keyof typeof B2CSelfResolutionScreenName;
  baseTestID: string;
  listing: ClaimedOrder['listing'];
  /** The claim has been sent, which can't be repeated: the back key leaves the whole flow. */
  isFinal?: boolean;
  footer: ReactNode;
  children: ReactNode;
}

/** How a buyer stands with an order that went wrong. */
export function ClaimPage({
  title,
  screenName,
  baseTestID,
  listing,
  isFinal = false,
  footer,
  children,
}: ClaimPageProps) {
  const track = trackElements(screenName, SelfResolutionUserRoleType.Buyer);
  const leave = () => {
    if (isFinal) dismiss();
    return isFinal;
  };
  return (
    <LDScreen screenName={screenName} onBackPressed={leave}>
      <LDNavigationBar
        title={title}
        leftItems={[getLDNavigationCloseButton(() => track.click(SelfResolutionElementName.Close))]}
        baseTestID={baseTestID}
      />
      <PageBody footer={footer}>
        <ListingHeader itemTitle={listing?.title} itemImageUrl={listing?.photos?.[0]?.list?.url} />
        {children}
      </PageBody>
    </LDScreen>
  );
}
