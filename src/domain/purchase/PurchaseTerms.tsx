import type { ReactNode } from 'react';
import { type MessageTag, type TypedMessageDescriptor, useIntl } from 'react-intl';
import { Link } from '@/kit/core/Link';
import { Text } from '@/kit/core/Text';

export type TermsMessage = TypedMessageDescriptor<{ linkTerms: MessageTag; linkPrivacy: MessageTag }>;

interface PurchaseTermsProps {
  message: TermsMessage;
  onTermsPressed: () => void;
  onPrivacyPolicyPressed: () => void;
  testIds: { text?: string; terms?: string; privacy?: string };
}

/** Purchase terms: what people agree to with the button above, with links to it. */
export function PurchaseTerms({
  message,
  onTermsPressed,
  onPrivacyPolicyPressed,
  testIds,
}: PurchaseTermsProps) {
  const { formatMessage } = useIntl();
  const link = (onClick: () => void, testId?: string) => (text: ReactNode[]) => (
    <Link variant="inherit" onClick={onClick} testId={testId}>
      {text}
    </Link>
  );
  return (
    <Text variant="tertiaryBody2" color="secondary" align="center" testId={testIds.text}>
      {formatMessage(message, {
        linkTerms: link(onTermsPressed, testIds.terms),
        linkPrivacy: link(onPrivacyPolicyPressed, testIds.privacy),
      })}
    </Text>
  );
}
