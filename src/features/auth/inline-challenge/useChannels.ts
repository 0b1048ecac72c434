import { useLogOnce } from '@/analytics/useLogOnce';
import { useCurrentUser } from '@/domain/session/useCurrentUser';
import { MfaType } from '@/graphql/generated/schema';
import { logError } from '@/platform/debugLog';
import type { ChannelOption } from './InlineChallengeCoordinatorContext';

interface Channels {
  phoneOption?: ChannelOption;
  emailOption?: ChannelOption;
}

const LAST_DIGITS = 4;

/** Where a code can go: what the server offers, else what the signed-in user's record holds. */
export function useChannels({ isSignedIn, ...given }: Channels & { isSignedIn: boolean }): Channels {
  const { profile, account } = useCurrentUser().user ?? {};
  const number = isSignedIn && profile?.isPhoneNumberVerified ? profile.phoneNumber : undefined;
  const phone = number ? { type: MfaType.Phone, redactedDisplayText: number.slice(-LAST_DIGITS) } : undefined;
  const email = isSignedIn ? { type: MfaType.Email, redactedDisplayText: account?.email ?? '' } : undefined;
  const channels = { phoneOption: given.phoneOption ?? phone, emailOption: given.emailOption ?? email };

  useLogOnce(
    () =>
      logError(
        new Error(
          'User must be logged in or an email option prop must be provided in order to initiate MFA flow',
        ),
      ),
    !channels.phoneOption && !channels.emailOption,
  );
  return channels;
}
