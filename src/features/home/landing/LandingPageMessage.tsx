import { lazy, Suspense } from 'react';
import { PremiumBanner } from '@/domain/premium/PremiumBanner';
import { useContentCardsSelector } from '@/state/slices/browse';
import { useAppSelector } from '@/state/store';

const ContentCardRenderer = lazy(() =>
  import('@/domain/feed/content-cards/ContentCardRenderer').then((module) => ({
    default: module.ContentCardRenderer,
  })),
);

/** A message of the marketing team when there is one, else the offer to become a member. */
export function LandingPageMessage({ testId }: { testId: string }) {
  const contentCard = useAppSelector(useContentCardsSelector('homefeed'))?.[0];
  if (!contentCard) return <PremiumBanner variant="Browse" />;
  return (
    <Suspense>
      <ContentCardRenderer key={contentCard.id} contentCard={contentCard} testId={testId} />
    </Suspense>
  );
}
