import type { ReactNode } from 'react';
import { defineMessage, type MessageTag, useIntl } from 'react-intl';
import { useLegalPages } from '@/domain/purchase/useLegalPages';
import { Link } from '@/kit/core/Link';
import { Text } from '@/kit/core/Text';

const legalText = defineMessage<{
  buttonText: string;
  TOSLink: MessageTag;
  PrivacyPolicyLink: MessageTag;
}>({
  id: 'postflow-phoenix.PhoenixFooterLegalText.subscribeLegalText',
  defaultMessage:
    "By tapping ''{buttonText},'' you agree to Lindora's <TOSLink>Terms of Service</TOSLink>, acknowledge the <PrivacyPolicyLink>Privacy Policy</PrivacyPolicyLink>.",
  description: 'Below the button that posts a listing; names the button',
});

/** Terms that a press on the button above agrees to. */
export function PhoenixFooterLegalText({ buttonText }: { buttonText: string }) {
  const { formatMessage } = useIntl();
  const { openTerms, openPrivacy } = useLegalPages();
  const link = (name: string, open: () => void) => (text: ReactNode[]) => (
    <Link key={name} variant="inherit" onClick={open}>
      {text}
    </Link>
  );
  return (
    <Text variant="tertiaryBody2" align="center">
      {formatMessage(legalText, {
        buttonText,
        TOSLink: link('terms', openTerms),
        PrivacyPolicyLink: link('privacy', openPrivacy),
      })}
    </Text>
  );
}
