import { useApolloClient } from '@apollo/client/react';
import { useIntl } from 'react-intl';
import { useSettingsWebViewLinks } from '@/domain/session/useSettingsWebViewLinks';
import { ACCOUNT_VANITY_URL_QUERY } from '@/graphql/generated/handwritten/vanity-url';
import { commonActions } from '@/kit/core/dialog/commonActions.messages';
import { useLoadingState } from '@/kit/native/status/useLoadingState';
import { LDShare } from '@/navigation/LDShare';
import { profileMessages } from './profile.messages';

/** Hands on the link to somebody's profile: the one of their own choice, if they have chosen one. */
export function useShareUser() {
  const client = useApolloClient();
  const { formatMessage } = useIntl();
  const { startLoading, stopLoading } = useLoadingState();
  const { PublicProfileByUserId } = useSettingsWebViewLinks();

  const findOwnLink = (userId: number) =>
    client.query({ query: ACCOUNT_VANITY_URL_QUERY, variables: { userId } }).then(
      ({ data }) => data?.vanityUrl?.url || undefined,
      () => undefined,
    );

  return {
    /** Answers whether the link was shared. Never rejects. */
    async shareUser(userId: string | number): Promise<boolean> {
      startLoading();
      const ownLink = await findOwnLink(Math.trunc(Number(userId)));
      stopLoading();
      const url = ownLink ?? PublicProfileByUserId(userId);
      return LDShare.share(
        {
          title: formatMessage(commonActions.share),
          message: formatMessage(profileMessages.shareText),
          url,
          desktopUrl: url,
        },
        { skipUrlMutation: ownLink !== undefined },
      );
    },
  };
}
