import { useIntl } from 'react-intl';
import { useCommunityAnalytics } from '@/domain/community/useCommunityAnalytics';
import { useCommunityNavigation } from '@/domain/community/useCommunityNavigation';
import { Button } from '@/kit/core/Button';
import { EmptyState } from '@/kit/core/EmptyState';
import { PupConfused } from '@/kit/core/icons/PupConfused';
import { detailsMessages as messages } from './details.messages';

/** In place of a question that is gone. */
export function CommunityPostDetailNoContent() {
  const { formatMessage } = useIntl();
  const { trackNoPostBarkloCtaClick } = useCommunityAnalytics();
  const { navigateToCommunityBrowse } = useCommunityNavigation();
  return (
    <EmptyState
      icon={<PupConfused cx={{ width: 120, height: 120 }} />}
      title={formatMessage(messages.goneTitle)}
      headingComponent="h1"
      actions={
        <Button
          variant="secondary"
          onClick={() => {
            trackNoPostBarkloCtaClick();
            navigateToCommunityBrowse();
          }}
        >
          {formatMessage(messages.goneButton)}
        </Button>
      }
      testId="CommunityPostDetailNoContent"
    />
  );
}
