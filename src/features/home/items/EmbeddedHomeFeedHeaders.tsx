import { useIsChosenTab } from '@/frame/useIsChosenTab';
import { ScrollAwayContainer } from '@/kit/core/screen/ScrollAwayContainer';
import { ScrollAwayElement } from '@/kit/core/screen/ScrollAwayElement';
import { LandingPageMessage } from '../landing/LandingPageMessage';
import { useHomeFeedContentCard } from '../landing/useHomeFeedContentCard';
import { ForYouHeader } from './ForYouHeader';

/** What stands above the home feed. A message scrolls away with it; the offer to become a member stays. */
export function EmbeddedHomeFeedHeaders({ testId }: { testId: string }) {
  const isChosen = useIsChosenTab();
  const { showContentCard } = useHomeFeedContentCard();
  const message = <LandingPageMessage testId={`${testId}.GenericContentCard`} />;
  return (
    <ScrollAwayContainer variant="subheader" visible={isChosen}>
      {showContentCard && <ScrollAwayElement visible={isChosen}>{message}</ScrollAwayElement>}
      <ScrollAwayElement sticky visible={isChosen}>
        {!showContentCard && message}
        <ForYouHeader testId={`${testId}ForYouHeader`} />
      </ScrollAwayElement>
    </ScrollAwayContainer>
  );
}
