import type { ReactNode } from 'react';
import { type MessageTag, type TypedMessageDescriptor, useIntl } from 'react-intl';
import { Box } from '@/kit/core/Box';
import { Link } from '@/kit/core/Link';
import { Text } from '@/kit/core/Text';
import { restoreMessages } from './restore.messages';

export type TermsMessage = TypedMessageDescriptor<{ linkTerms: MessageTag; linkPrivacy: MessageTag }>;

interface PurchaseTermsProps {
  message: TermsMessage;
  onTermsPressed: () => void;
  onPrivacyPolicyPressed: () => void;
  onRestorePressed: () => void;
  testIds: { text?: string; terms?: string; privacy?: string };
}

/** Purchase terms: what people agree to with the button above, and the way for those who have paid already. */
export function PurchaseTerms({
  message,
  onTermsPressed,
  onPrivacyPolicyPressed,
  onRestorePressed,
  testIds,
}: PurchaseTermsProps) {
  const { formatMessage } = useIntl();
  const link = (onClick: () => void, testId?: string) => (text: ReactNode[]) => (
    <Link variant="inherit" onClick={onClick} testId={testId}>
      {text}
    </Link>
  );
  return (
    <Box cx={{ gap: 12 }}>
      <Text variant="tertiaryBody2" color="secondary" align="center" testId={testIds.text}>
        {formatMessage(message, {
          linkTerms: link(onTermsPressed, testIds.terms),
          linkPrivacy: link(onPrivacyPolicyPressed, testIds.privacy),
        })}
      </Text>
      <Link variant="tertiaryBody2" cx={{ textAlign: 'center' }} onClick={onRestorePressed}>
        {formatMessage(restoreMessages.subscription)}
      </Link>
    </Box>
  );
}
