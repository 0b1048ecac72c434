import { createContext, type PropsWithChildren, use, useState } from 'react';
import { useRemoteConfig } from '@/config/remoteConfig';
import { type GetExternalAdsQuery, useGetExternalAdsLazyQuery } from '@/graphql/generated/external-ads';

type ExternalAd = NonNullable<NonNullable<GetExternalAdsQuery['getExternalAds']>['ads']>[number];

/** Offer of a partner to somebody who has just sold something. */
export type AdsPostXOffer = Extract<ExternalAd, { __typename?: 'AdsPostXAd' }>;

/** Screen on which the sale was made. */
type ComponentId = 'MY_LISTINGS' | 'ITEM_DASHBOARD';

interface PartnerOffers {
  /** Offers of the last answer that haven't been declined. */
  adsPostXAds?: readonly AdsPostXOffer[];
  showModal: boolean;
  fetchAdsPostXAds: (
    componentId: ComponentId,
    zipcode?: string | null,
    categoryId?: string | null,
  ) => Promise<void>;
  dismissAdsPostXAds: () => void;
  /** Takes away a declined offer; without any left the others' place closes. */
  removeAdsPostXAd: (index: number) => void;
}

export const AdsPostXContext = createContext<PartnerOffers>({
  showModal: false,
  fetchAdsPostXAds: async () => undefined,
  dismissAdsPostXAds: () => undefined,
  removeAdsPostXAd: () => undefined,
});

export const useAdsPostXProvider = () => use(AdsPostXContext);

const isOffer = (ad: ExternalAd): ad is AdsPostXOffer => ad.__typename === 'AdsPostXAd';

/** Holds the offers for one screen: they wait for the seller there while another screen is open. */
export function AdsPostXProvider({ children }: PropsWithChildren) {
  const { showAdsPostXModalAds } = useRemoteConfig().featureFlags;
  const [ask] = useGetExternalAdsLazyQuery({ fetchPolicy: 'network-only' });
  const [adsPostXAds, setAds] = useState<readonly AdsPostXOffer[]>();
  const [showModal, setShowModal] = useState(false);

  async function fetchAdsPostXAds(
    componentId: ComponentId,
    zipcode?: string | null,
    categoryId?: string | null,
  ) {
    if (!showAdsPostXModalAds) return;
    const input = { zipcode, categoryId, componentId, externalAdPageCursor: 'firstpage' };
    // Offers that fail to load are ignored: the sale is made, and nobody misses them.
    const answer = await ask({ variables: { input } }).catch(() => undefined);
    if (!answer?.data) return;
    setAds((answer.data.getExternalAds?.ads ?? []).filter(isOffer));
    setShowModal(true);
  }

  function removeAdsPostXAd(index: number) {
    const left = adsPostXAds?.filter((_, place) => place !== index) ?? [];
    if (left.length === 0) setShowModal(false);
    else setAds(left);
  }

  return (
    <AdsPostXContext
      value={{
        adsPostXAds,
        showModal,
        fetchAdsPostXAds,
        dismissAdsPostXAds: () => setShowModal(false),
        removeAdsPostXAd,
      }}
    >
      {children}
    </AdsPostXContext>
  );
}
