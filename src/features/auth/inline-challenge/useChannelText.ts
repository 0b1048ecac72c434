import { useIntl } from 'react-intl';
import { MfaType } from '@/graphql/generated/schema';
import { useInlineChallengeCoordination } from './InlineChallengeCoordinatorContext';
import { channelMessages } from './inlineChallenge.messages';

/** A text that names the number or address a code goes to. */
export function useChannelText(text: 'destination' | 'code', type: MfaType) {
  const { formatMessage } = useIntl();
  const { phoneOption, emailOption } = useInlineChallengeCoordination();
  return type === MfaType.Phone
    ? formatMessage(channelMessages.PHONE[text], { redactedPhone: phoneOption?.redactedDisplayText ?? '' })
    : formatMessage(channelMessages.EMAIL[text], { redactedEmail: emailOption?.redactedDisplayText ?? '' });
}
