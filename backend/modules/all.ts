import type { BackendModule } from '../module';
import { picturesModule } from '../pictures/picturesModule';
import { realtimeModule } from '../realtime/realtimeModule';
import { adsModule } from './ads/adsModule';
import { affinitiesModule } from './affinities/affinitiesModule';
import { appModule } from './app/appModule';
import { carBuyersModule } from './car-buyers/carBuyersModule';
import { categoriesModule } from './categories/categoriesModule';
import { chatModule } from './chat/chatModule';
import { communityModule } from './community/communityModule';
import { couponsModule } from './coupons/couponsModule';
import { emailAddressesModule } from './email-addresses/emailAddressesModule';
import { eventsModule } from './events/eventsModule';
import { experimentsModule } from './experiments/experimentsModule';
import { feedModule } from './feed/feedModule';
import { identityModule } from './identity/identityModule';
import { inboxModule } from './inbox/inboxModule';
import { insightsModule } from './insights/insightsModule';
import { interestsModule } from './interests/interestsModule';
import { jobsModule } from './jobs/jobsModule';
import { listingsModule } from './listings/listingsModule';
import { locationModule } from './location/locationModule';
import { merchantsModule } from './merchants/merchantsModule';
import { newsModule } from './news/newsModule';
import { ordersModule } from './orders/ordersModule';
import { partnerOffersModule } from './partner-offers/partnerOffersModule';
import { paymentsModule } from './payments/paymentsModule';
import { peopleModule } from './people/peopleModule';
import { phoneNumbersModule } from './phone-numbers/phoneNumbersModule';
import { postingModule } from './posting/postingModule';
import { privacyModule } from './privacy/privacyModule';
import { promotionsModule } from './promotions/promotionsModule';
import { purchasesModule } from './purchases/purchasesModule';
import { ratingsModule } from './ratings/ratingsModule';
import { relationsModule } from './relations/relationsModule';
import { rentalsModule } from './rentals/rentalsModule';
import { reportsModule } from './reports/reportsModule';
import { savesModule } from './saves/savesModule';
import { searchModule } from './search/searchModule';
import { sellingModule } from './selling/sellingModule';
import { servicesModule } from './services/servicesModule';
import { signInModule } from './sign-in/signInModule';
import { verifiedCheckoutModule } from './verified-checkout/verifiedCheckoutModule';

/** Modules in the order of their seeds: each may use what the ones above it have seeded. */
export const modules: readonly BackendModule[] = [
  realtimeModule,
  picturesModule,
  peopleModule,
  relationsModule,
  merchantsModule,
  identityModule,
  privacyModule,
  signInModule,
  emailAddressesModule,
  phoneNumbersModule,
  appModule,
  experimentsModule,
  locationModule,
  categoriesModule,
  purchasesModule,
  listingsModule,
  jobsModule,
  savesModule,
  interestsModule,
  affinitiesModule,
  postingModule,
  searchModule,
  feedModule,
  chatModule,
  carBuyersModule,
  verifiedCheckoutModule,
  inboxModule,
  ratingsModule,
  reportsModule,
  rentalsModule,
  couponsModule,
  newsModule,
  communityModule,
  eventsModule,
  sellingModule,
  insightsModule,
  adsModule,
  partnerOffersModule,
  promotionsModule,
  paymentsModule,
  servicesModule,
  ordersModule,
];
