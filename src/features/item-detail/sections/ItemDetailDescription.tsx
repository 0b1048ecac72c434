import { useIntl } from 'react-intl';
import type { ListingDetailFragment } from '@/graphql/generated/listing-detail';
import { ContentBlock } from '@/kit/core/content/ContentBlock';
import { Text } from '@/kit/core/Text';
import { itemDetailMessages as messages } from '../itemDetail.messages';
import { useItemDetailAnalytics } from '../useItemDetailAnalytics';

export interface ItemDetailDescriptionProps {
  listing: Pick<ListingDetailFragment, 'description'>;
}

export function ItemDetailDescription({ listing }: ItemDetailDescriptionProps) {
  const { formatMessage } = useIntl();
  const { logSeeMoreDescriptionClick, logSeeLessDescriptionClick } = useItemDetailAnalytics();
  return (
    <ContentBlock
      title={formatMessage(messages.description)}
      headingComponent="h2"
      collapsible
      maxHeight={240}
      onSeeMoreClicked={logSeeMoreDescriptionClick}
      onSeeLessClicked={logSeeLessDescriptionClick}
    >
      <Text selectable>{listing.description?.trim()}</Text>
    </ContentBlock>
  );
}
