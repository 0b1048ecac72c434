import { Suspense } from 'react';
import { PremiumBanner } from '@/domain/premium/PremiumBanner';
import { lazyPart } from '@/kit/core/lazyPart';
import { useHomeFeedContentCard } from './useHomeFeedContentCard';

const ContentCardRenderer = lazyPart(() =>
  import('@/domain/feed/content-cards/ContentCardRenderer').then((module) => module.ContentCardRenderer),
);

/** A message of the marketing team when there is one, else the offer to become a member. */
export function LandingPageMessage({ testId }: { testId: string }) {
  const { contentCard } = useHomeFeedContentCard();
  if (!contentCard) return <PremiumBanner variant="Browse" />;
  return (
    <Suspense>
      <ContentCardRenderer key={contentCard.id} contentCard={contentCard} testId={testId} />
    </Suspense>
  );
}
