import { render, screen } from '@testing-library/react-native';
import { addDays } from 'date-fns';
import { IntlProvider } from 'react-intl';
import type { PromotedListing } from '@/domain/selling/getPromoState';
import { LDListingPromoStatePillRow } from './LDListingPromoStatePillRow';

const threeDays = {
  isPromoted: true,
  stackedDate: addDays(new Date(), 3).toISOString(),
  activePromos: { labelName: 'Promoted' },
};

it.each<[string[], string | undefined, PromotedListing | undefined]>([
  [['Sold'], 'sold', { state: 'SOLD', purchasedItemPromos: threeDays }],
  [['Promotion helped sell this'], 'sold', { state: 'SOLD', soldWithPromotion: true }],
  [['Promoted'], 'vantaro', { purchasedItemPromos: { ...threeDays, hasActiveSubscription: true } }],
  [['Promoted', '3 days left'], 'promo', { purchasedItemPromos: threeDays }],
  [['Promoted'], 'promo', { purchasedItemPromos: { ...threeDays, stackedDate: null } }],
  [['Promotion Expired'], 'promoExpired', { purchasedItemPromos: { hasExpiredPromos: true } }],
  [['Early access'], undefined, { state: 'LISTED' }],
])('says %j', (texts, shown, listing) => {
  const pills = {
    sold: { current: false },
    vantaro: { current: false },
    promo: { current: false },
    promoExpired: { current: false },
  };
  render(
    <IntlProvider locale="en">
      <LDListingPromoStatePillRow
        listing={listing}
        showEarlyAccess
        soldPillRef={pills.sold}
        vantaroPillRef={pills.vantaro}
        promoPillRef={pills.promo}
        promoExpiredPillRef={pills.promoExpired}
      />
    </IntlProvider>,
  );
  expect(screen.getAllByText(/./)).toHaveLength(texts.length);
  for (const text of texts) expect(screen.getByText(text)).toBeOnTheScreen();
  const marked = Object.entries(pills).flatMap(([name, { current }]) => (current ? [name] : []));
  expect(marked).toEqual(shown ? [shown] : []);
});
