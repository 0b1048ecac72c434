import { useEffect, useState } from 'react';
import { useIntl } from 'react-intl';
import { useAnnouncement } from '@/kit/core/hooks/useAnnouncement';
import { Text } from '@/kit/core/Text';
import { authMessages } from '../auth.messages';

const PATIENCE = 5000;

/** Says after some seconds that an answer takes long: a spinner alone could as well have hung. */
export function SlowNotice({ isWaiting }: { isWaiting: boolean }) {
  const { formatMessage } = useIntl();
  const [isSlow, setIsSlow] = useState(false);

  useEffect(() => {
    if (!isWaiting) return undefined;
    const timer = setTimeout(() => setIsSlow(true), PATIENCE);
    return () => {
      clearTimeout(timer);
      setIsSlow(false);
    };
  }, [isWaiting]);

  const notice = formatMessage(authMessages.slow);
  useAnnouncement(isSlow && notice);
  return isSlow ? (
    <Text color="secondary" align="center">
      {notice}
    </Text>
  ) : null;
}
