import type { ReactNode } from 'react';
import { useIntl } from 'react-intl';
import { Link } from '@/kit/core/Link';
import { Text, type TextProps } from '@/kit/core/Text';
import { WebViewRoute } from '@/navigation/routes/core';
import { useHasScreen } from '@/navigation/useHasScreen';
import { disclaimerMessages } from '../auth.messages';

interface AuthDisclaimerProps extends Pick<TextProps, 'cx'> {
  disclaimerVariant: keyof typeof disclaimerMessages;
  onTermsClick: () => void;
  onPrivacyClick: () => void;
}

/** What a press on the button below it agrees to. */
export function AuthDisclaimer({ disclaimerVariant, onTermsClick, onPrivacyClick, cx }: AuthDisclaimerProps) {
  const { formatMessage } = useIntl();
  const canOpenPages = useHasScreen(WebViewRoute.WebView);
  const link = (onClick: () => void) => (text: ReactNode[]) =>
    canOpenPages ? <Link onClick={onClick}>{text}</Link> : text;
  return (
    <Text variant="tertiaryBody2" color="secondary" cx={cx}>
      {formatMessage(disclaimerMessages[disclaimerVariant], {
        terms: link(onTermsClick),
        privacy: link(onPrivacyClick),
      })}
    </Text>
  );
}
