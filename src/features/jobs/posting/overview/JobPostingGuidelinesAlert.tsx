import { useState } from 'react';
import { useIntl } from 'react-intl';
import { HelpArticleId } from '@/config/HelpArticleId';
import { Alert } from '@/kit/core/Alert';
import { Link } from '@/kit/core/Link';
import { Text } from '@/kit/core/Text';
import { useHelpCenterNavigation } from '@/navigation/help/useHelpCenterNavigation';
import { disclaimerMessage } from './overview.messages';

/** Tells employers about the rules, until they close it or leave the form. */
export function JobPostingGuidelinesAlert({ testId = 'JobPostingGuidelinesAlert' }: { testId?: string }) {
  const { formatMessage } = useIntl();
  const { navigateToHelpArticle } = useHelpCenterNavigation();
  const [isShown, setIsShown] = useState(true);
  if (!isShown) return null;
  return (
    <Alert variant="info" onClose={() => setIsShown(false)} testId={testId}>
      <Text variant="secondaryBody2" color="inherit">
        {formatMessage(disclaimerMessage, {
          link: (parts) => (
            <Link
              key="guidelines"
              variant="secondaryBody1"
              color="inherit"
              onClick={() => navigateToHelpArticle(HelpArticleId.ProhibitedJobsGuidelines)}
            >
              {parts}
            </Link>
          ),
        })}
      </Text>
    </Alert>
  );
}
