import { LDPublicUserProfile } from './LDPublicUserProfile';
import { LDUserProfile } from './LDUserProfile';
import { PublicProfileAutosReviewsSection } from './PublicProfileAutosReviewsSection';

const person = { id: '1', name: 'Olivia Reed', rating: { average: 4.9, count: 87 } };
const ratingSummary = { average: 4.5, count: 12 };

export const preview = {
  title: 'People',
  Component: () => (
    <>
      <LDUserProfile profile={{ ...person, joined: '2019031500' }} onClick={() => undefined} />
      <LDUserProfile profile={{ ...person, name: 'Capitol Motors', isAutosDealer: true }} />
      <LDPublicUserProfile name="Maya" publicLocationName="Springfield, IL" ratingSummary={ratingSummary} />
      <PublicProfileAutosReviewsSection
        review={{ title: 'Google reviews', average: 4.4, userReviews: [{ text: 'In and out in an hour.' }] }}
      />
    </>
  ),
};
