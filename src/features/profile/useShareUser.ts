import { useApolloClient } from '@apollo/client/react';
import { useSettingsWebViewLinks } from '@/domain/session/useSettingsWebViewLinks';
import { ACCOUNT_VANITY_URL_QUERY } from '@/graphql/generated/vanity-url';
import { useShareProfileLink } from './useShareProfileLink';

/** Hands on the link to somebody's profile. */
export function useShareUser() {
  const client = useApolloClient();
  const shareProfileLink = useShareProfileLink();
  const { PublicProfileByUserId } = useSettingsWebViewLinks();
  return {
    /** Answers whether the link was shared. Never rejects. */
    shareUser: (userId: string | number): Promise<boolean> =>
      shareProfileLink(PublicProfileByUserId(userId), async () => {
        const variables = { userId: Math.trunc(Number(userId)) };
        const { data } = await client.query({ query: ACCOUNT_VANITY_URL_QUERY, variables });
        return data?.vanityUrl?.url;
      }),
  };
}
