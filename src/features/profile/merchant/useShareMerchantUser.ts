import { useApolloClient } from '@apollo/client/react';
import { useSettingsWebViewLinks } from '@/domain/session/useSettingsWebViewLinks';
import { MERCHANT_VANITY_URLS } from '@/graphql/generated/merchants';
import { useShareProfileLink } from '../useShareProfileLink';

/** Hands on the link to a store. */
export function useShareMerchantUser() {
  const client = useApolloClient();
  const shareProfileLink = useShareProfileLink();
  const { MerchantProfileByUuid } = useSettingsWebViewLinks();
  return {
    /** Answers whether the link was shared. Never rejects. */
    shareUser: (uuid: string): Promise<boolean> =>
      shareProfileLink(MerchantProfileByUuid(uuid), async () => {
        const { data } = await client.query({ query: MERCHANT_VANITY_URLS, variables: { uuid } });
        return data?.merchantVanityUrls?.[0]?.branchUrl;
      }),
  };
}
