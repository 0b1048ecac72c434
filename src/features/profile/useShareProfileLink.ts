import { useIntl } from 'react-intl';
import { commonActions } from '@/kit/core/dialog/commonActions.messages';
import { useLoadingState } from '@/kit/native/status/useLoadingState';
import { LDShare } from '@/navigation/LDShare';
import { withinTime } from '@/platform/withinTime';
import { profileMessages } from './profile.messages';

/** Hands on the link to a profile: the one that its owner has chosen, if there is one. */
export function useShareProfileLink() {
  const { formatMessage } = useIntl();
  const { startLoading, stopLoading } = useLoadingState();

  /** Answers whether the link was shared. Never rejects. */
  return async (link: string, findOwnLink: () => Promise<string | null | undefined>): Promise<boolean> => {
    startLoading();
    const ownLink = await withinTime(findOwnLink(), 5000).catch(() => undefined);
    stopLoading();
    const url = ownLink || link;
    return LDShare.share(
      {
        title: formatMessage(commonActions.share),
        message: formatMessage(profileMessages.shareText),
        url,
        desktopUrl: url,
      },
      { skipUrlMutation: Boolean(ownLink) },
    );
  };
}
