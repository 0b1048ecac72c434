import { useEffect } from 'react';
import { useIntl } from 'react-intl';
import { InlineChallengeCongratsHeader } from '@/kit/core/icons/InlineChallengeCongratsHeader';
import { Text } from '@/kit/core/Text';
import { ClosableDialogPage } from '../ClosableDialogPage';
import { verifySucceedMessages as messages } from './inlineChallenge.messages';

const SHOWN_FOR = 2000;

/** Success page of the challenge; closes by itself. */
export function InlineChallengeVerifySucceed({ onClose }: { onClose: () => void }) {
  const { formatMessage } = useIntl();
  useEffect(() => {
    const timer = setTimeout(onClose, SHOWN_FOR);
    return () => clearTimeout(timer);
  });
  return (
    <ClosableDialogPage onClose={onClose}>
      <InlineChallengeCongratsHeader cx={{ width: 120, height: 120 }} />
      <Text variant="h4" component="h2" align="center">
        {formatMessage(messages.header)}
      </Text>
      <Text align="center">{formatMessage(messages.helpText)}</Text>
    </ClosableDialogPage>
  );
}
