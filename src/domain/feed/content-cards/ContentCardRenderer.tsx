import { useLogOnce } from '@/analytics/useLogOnce';
import { useScreen } from '@/kit/native/LDScreenProvider';
import { openLink } from '@/navigation/openLink';
import type { ContentCard } from '@/state/slices/browse';
import type { ContentCardProps } from './ContentCardProps';
import { contentCardAnalytics } from './contentCardAnalytics';
import { GenericContentCard } from './GenericContentCard';
import { InboxContentCard } from './InboxContentCard';
import { readExtras } from './isContentCardValid';

/** A message of the marketing team in the look that it asks for; a press opens what it is about. */
export function ContentCardRenderer({ contentCard, testId }: Omit<ContentCardProps, 'onPress'>) {
  const { screenName } = useScreen();
  const { trackContentCardImpression, trackContentCardClick } = contentCardAnalytics(screenName);
  useLogOnce(() => trackContentCardImpression(contentCard));

  const press = () => {
    trackContentCardClick(contentCard);
    if (contentCard.url) openLink(contentCard.url);
  };
  const Card = isAlertRow(contentCard) ? InboxContentCard : GenericContentCard;
  return <Card contentCard={contentCard} onPress={press} testId={testId} />;
}

const isAlertRow = (card: ContentCard) => readExtras(card).get('variant')?.toLowerCase() === 'alertrow';
