import { useIntl } from 'react-intl';
import { ContentBlock } from '@/kit/core/content/ContentBlock';
import { SkeletonContainer, SkeletonText } from '@/kit/core/Skeleton';
import { Text } from '@/kit/core/Text';
import { useTheme } from '@/kit/core/theme/useTheme';
import { useRentalDetailData } from '../RentalDetailContext';
import { Section } from './Section';
import { sectionMessages as messages } from './sections.messages';

const SHOWN_LINES = 3;

/** Description of the building by its landlord. */
export function RentalDetailDescription() {
  const { formatMessage } = useIntl();
  const { lineHeight } = useTheme().typography.primaryBody2;
  const { rental, loading } = useRentalDetailData();
  const description = rental?.property?.description;
  if (!description && !loading) return null;
  return (
    <Section title={formatMessage(messages.description)} testId="RentalDetailDescription">
      {description ? (
        <ContentBlock collapsible maxHeight={SHOWN_LINES * lineHeight}>
          <Text>{description}</Text>
        </ContentBlock>
      ) : (
        <SkeletonContainer>
          <SkeletonText numberOfLines={SHOWN_LINES} />
        </SkeletonContainer>
      )}
    </Section>
  );
}
