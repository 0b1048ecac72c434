import type { SellerVariant, SellerVerification } from './getAvatarVariant';
import { ProfileAboutSection } from './ProfileAboutSection';
import { ProfileCard } from './ProfileCard';
import { ProfileCompliments } from './ProfileCompliments';
import { ProfileSellingItems } from './ProfileSellingItems';

const ignore = () => undefined;

const sellers: { name: string; variant: SellerVariant; verification?: SellerVerification }[] = [
  { name: 'Anna Miller', variant: 'consumer' },
  { name: 'Ben Fischer', variant: 'consumer', verification: { certalo: true } },
  { name: 'The Corner Shop', variant: 'pro' },
  { name: 'Springfield Motors', variant: 'autos' },
  { name: 'Easy Wheels', variant: 'autos', verification: { bhphDealer: true } },
];

const compliments = [
  { text: 'On time', count: 1250 },
  { text: 'Friendly', count: 48 },
  { text: 'As described', count: 12 },
  { text: 'Communicative', count: 3 },
  { text: 'Good price', count: 2 },
  { text: 'Reliable', count: 1 },
];

export const preview = {
  title: 'Profiles',
  Component: () => (
    <>
      {sellers.map((seller, index) => (
        <ProfileCard
          key={seller.name}
          {...seller}
          joined="2019-03-08"
          size={index % 2 ? 'extraLarge' : 'large'}
          onShare={ignore}
          onReport={ignore}
        />
      ))}
      <ProfileCompliments compliments={compliments} />
      <ProfileAboutSection
        location="Springfield, IL"
        followerCount={1}
        followingCount={1250}
        onFollowersTapped={ignore}
        onFollowingTapped={ignore}
      />
      <ProfileSellingItems />
    </>
  ),
};
