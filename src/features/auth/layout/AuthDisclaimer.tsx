import type { ReactNode } from 'react';
import { useIntl } from 'react-intl';
import { Link } from '@/kit/core/Link';
import { Text, type TextProps } from '@/kit/core/Text';
import { disclaimerMessages } from '../auth.messages';

export interface AuthDisclaimerProps extends Pick<TextProps, 'cx'> {
  disclaimerVariant: keyof typeof disclaimerMessages;
  onTermsClick: () => void;
  onPrivacyClick: () => void;
}

const VARIANT = 'tertiaryBody2';

/** Terms that a press on the button below agrees to. */
export function AuthDisclaimer({ disclaimerVariant, onTermsClick, onPrivacyClick, cx }: AuthDisclaimerProps) {
  const { formatMessage } = useIntl();
  const link = (onClick: () => void) => (text: ReactNode[]) => (
    <Link variant={VARIANT} onClick={onClick}>
      {text}
    </Link>
  );
  return (
    <Text variant={VARIANT} color="secondary" cx={cx}>
      {formatMessage(disclaimerMessages[disclaimerVariant], {
        terms: link(onTermsClick),
        privacy: link(onPrivacyClick),
      })}
    </Text>
  );
}
