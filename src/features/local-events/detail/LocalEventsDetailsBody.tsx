import { ContentBlock } from '@/kit/core/content/ContentBlock';
import { HTMLContent } from '@/kit/core/content/HTMLContent';
import { SkeletonContainer, SkeletonText } from '@/kit/core/Skeleton';
import { useLocalEventDetailData } from './LocalEventDetailContext';

const MAX_HEIGHT = 600;
const LINE_WIDTHS = [350, 280, 325, 205];

/** Description of the event by its organizer. */
export function LocalEventsDetailsBody({ testId = 'LocalEventsDetailsBody' }: { testId?: string }) {
  const { localEventDetails } = useLocalEventDetailData();
  if (!localEventDetails) {
    return (
      <SkeletonContainer testId="LocalEventDetailsBodyLoader">
        {LINE_WIDTHS.map((width) => (
          <SkeletonText key={width} width={width} />
        ))}
      </SkeletonContainer>
    );
  }
  return (
    <ContentBlock collapsible maxHeight={MAX_HEIGHT} testId={testId}>
      <HTMLContent content={localEventDetails.description ?? ''} />
    </ContentBlock>
  );
}
